import { screen } from '@testing-library/react-native';
import { clearJournal, told } from '@/platform/journal';
import { initDD } from '@/services/logging';
import { StatuspageStatus } from '@/shared/statuspage/incidents';
import { StatuspageContext } from '@/shared/statuspage/StatuspageProvider';
import { render } from '@/testing/render';
import { OutageScreen } from './OutageScreen';

const incident = {
  id: '1',
  status: StatuspageStatus.major_outage,
  name: 'Payments are down',
  message: 'Back by noon',
  lastUpdated: new Date(),
};

test.each([
  ['an outage has the text of the status page', incident, ['Payments are down', 'Back by noon'], 1],
  [
    'an outage that the status page does not name has a general text',
    null,
    ["We're just fixing something", 'You can get back to Varboing once the maintenance is over.'],
    0,
  ],
])('%s', async (_, app, texts, reports) => {
  await initDD({ clientToken: 'token', environmentName: 'test', rumAppId: 'app' });
  clearJournal();
  await render(
    <StatuspageContext value={{ app }}>
      <OutageScreen />
    </StatuspageContext>,
  );
  for (const text of texts) expect(screen.getByText(text)).toBeVisible();
  const entries = told('remoteLogging', 'info');
  expect(entries).toHaveLength(reports);
  for (const [, context] of entries) {
    expect(context).toMatchObject({ incidentStatus: 'major_outage', anonymous: true });
  }
});
