import type { ComponentType, ReactNode } from 'react';
import { ControlsSection } from './ControlsSection';
import { FeedbackSection } from './FeedbackSection';
import { FormsSection } from './FormsSection';
import { HeadersSection } from './HeadersSection';
import { HintsSection } from './HintsSection';
import { IconsSection } from './IconsSection';
import { LayoutSection } from './LayoutSection';
import { ListsSection } from './ListsSection';
import { LongTextsSection } from './LongTextsSection';
import { NoticesSection } from './NoticesSection';
import { OverlaysSection } from './OverlaysSection';
import { PressablesSection } from './PressablesSection';
import { RetailersSection } from './RetailersSection';
import { ScreensSection } from './ScreensSection';
import { Section } from './Section';
import { SheetsSection } from './SheetsSection';
import { SpeedSection } from './SpeedSection';
import { TextsSection } from './TextsSection';
import { TypographySection } from './TypographySection';

const titled =
  (title: string, content: ReactNode, edgeToEdge = false) =>
  () => (
    <Section title={title} edgeToEdge={edgeToEdge}>
      {content}
    </Section>
  );

/** The sections of the page. With "#icons" in its address, the page shows only `icons`. */
export const sections: Record<string, ComponentType> = {
  typography: TypographySection,
  longTexts: titled('Long texts', <LongTextsSection />),
  texts: titled('Money and dates', <TextsSection />),
  icons: IconsSection,
  screens: ScreensSection,
  layout: titled('Layout', <LayoutSection />),
  controls: titled('Controls', <ControlsSection />),
  pressables: PressablesSection,
  forms: titled('Forms', <FormsSection />),
  lists: titled('Lists', <ListsSection />, true),
  headers: titled('Headers', <HeadersSection />, true),
  feedback: titled('Feedback', <FeedbackSection />),
  notices: NoticesSection,
  retailers: RetailersSection,
  overlays: titled('Overlays', <OverlaysSection />),
  sheets: titled('Sheets', <SheetsSection />),
  hints: HintsSection,
  speed: titled('Speed', <SpeedSection />),
};
