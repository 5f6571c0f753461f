import reader from 'pdfjs-dist/legacy/build/pdf.min.mjs' with { type: 'text' };
import worker from 'pdfjs-dist/legacy/build/pdf.worker.min.mjs' with { type: 'text' };
import { useEffect, useEffectEvent, useState } from 'react';
import { documents } from '../documents';
import { HtmlFrame } from '../HtmlFrame';
import pages from './pages.html' with { type: 'text' };

interface PdfViewProps {
  /** Where the document is stored, as `documents.save` gives it. */
  path: string;
  /** What screen readers call the document and the two buttons that zoom. */
  labels: { title: string; larger: string; smaller: string };
  onShown: () => void;
  /** Called when the document can't be read. */
  onBroken: () => void;
  /** Called when the customer has pulled the document down from its top. */
  onPull: () => void;
}

/** Draws the pages of a PDF, as wide as the view. Many phones can't show a PDF within an app by themselves. */
export function PdfView({ path, labels, onShown, onBroken, onPull }: PdfViewProps) {
  const [html, setHtml] = useState<string>();

  const open = useEffectEvent(async () => {
    try {
      const given = JSON.stringify({ pdf: await documents.read(path), reader, worker, labels });
      setHtml(pages.replace('GIVEN', () => given.replaceAll('<', '\\u003c')));
    } catch {
      onBroken();
    }
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each document is opened once.
  useEffect(() => {
    open();
  }, [path]);

  const handlers: Record<string, () => void> = {
    shown: onShown,
    broken: onBroken,
    pulled: onPull,
  };
  return html && <HtmlFrame html={html} title={labels.title} onMessage={(text) => handlers[text]?.()} />;
}
