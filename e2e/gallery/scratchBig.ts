import { Typography } from '@/shared/ui/text/Typography';
if (window.location.search === '?big') for (const v of Object.values(Typography)) for (const k of ['font-size', 'line-height'] as const) v[k] = `${Number.parseInt(v[k], 10) * 1.35}px`;
