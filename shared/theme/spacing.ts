import { css } from 'styled-components/native';

export const values = {
  none: 0,
  xxs: 2,
  xs: 4,
  s: 8,
  m: 16,
  l: 24,
  xl: 32,
  xxl: 40,
  xxxl: 48,
  xxxxl: 56,
} as const;

export type SpacingKey = keyof typeof values;

type PxValues = { readonly [Key in SpacingKey]: `${(typeof values)[Key]}px` };

export const spacing = {
  values,
  px: Object.fromEntries(Object.entries(values).map(([key, value]) => [key, `${value}px`])) as PxValues,
};

/** Outer (m) and inner (p) space by steps of the scale: all sides, an axis (h, v) or one side (t, b, l, r). */
export type SpacingProps = Partial<
  Record<
    'm' | 'mh' | 'mv' | 'mt' | 'mb' | 'ml' | 'mr' | 'p' | 'ph' | 'pv' | 'pt' | 'pb' | 'pl' | 'pr',
    SpacingKey
  >
>;

export const isSpacingProp = (name: string) => /^[mp][hvtblr]?$/.test(name);

/** The more specific prop wins: `pb` over `pv` over `p`. */
export const SpacingStyle = css<SpacingProps>((props) => {
  const step = props.theme.spacing.values;
  const { m, mh = m, mv = m, mt = mv, mb = mv, ml = mh, mr = mh } = props;
  const { p, ph = p, pv = p, pt = pv, pb = pv, pl = ph, pr = ph } = props;
  return {
    marginTop: mt && step[mt],
    marginBottom: mb && step[mb],
    marginLeft: ml && step[ml],
    marginRight: mr && step[mr],
    paddingTop: pt && step[pt],
    paddingBottom: pb && step[pb],
    paddingLeft: pl && step[pl],
    paddingRight: pr && step[pr],
  };
});
