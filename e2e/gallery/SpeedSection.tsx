/*
 * Times how long React takes to create many rows. A press stores the kind of row and the starting
 * time, which makes the rows render. Once they are in place, an effect stores the time that has
 * passed, and a second render shows it.
 */
import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/controls/Button';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/layout/Box';
import { SelectableBox } from '@/ui/layout/SelectableBox';
import { StyledText } from '@/ui/text/StyledText';

/** `Row` and `BareRow` have four components each, so that their times can be compared. */
const Row = () => (
  <SelectableBox horizontal centered p="s" onPress={() => {}}>
    <Icon name="Bell" />
    <Box expanded ml="s">
      <StyledText>A row</StyledText>
    </Box>
  </SelectableBox>
);

const BareRow = () => (
  <View>
    <View />
    <View>
      <View />
    </View>
  </View>
);

const rows = { bare: BareRow, mixed: Row };

const ROUNDS = Array.from({ length: 50 }, (_, index) => index);

interface Run {
  kind: keyof typeof rows;
  began: number;
}

/** Says how long a screen of 200 components takes, from the press until its views are there. */
export function SpeedSection() {
  const [run, setRun] = useState<Run>();
  const [took, setTook] = useState<number>();
  // Clears the last result first, so an old time isn't taken for the new one. Each press stores a
  // new object, so the effect runs even if the same kind is chosen twice.
  const start = (kind: Run['kind']) => {
    setTook(undefined);
    setRun({ kind, began: performance.now() });
  };

  // A layout effect runs right after the views are committed and before the browser paints, so
  // painting isn't counted. It depends on `run` alone, so storing the result doesn't start it
  // again.
  useLayoutEffect(() => {
    if (run) setTook(performance.now() - run.began);
  }, [run]);

  // The capital letter matters: JSX takes a lower-case name for a built-in element. The keys below
  // contain the starting time, so each run mounts new rows instead of updating the old ones.
  const Shown = run && rows[run.kind];
  return (
    <>
      <Box horizontal gap={8}>
        <Button title="Bare views" testID="draw-bare" onPress={() => start('bare')} />
        <Button title="The kit" testID="draw-mixed" onPress={() => start('mixed')} />
        <StyledText testID="took">{took?.toFixed(1)}</StyledText>
      </Box>
      {Shown && ROUNDS.map((round) => <Shown key={`${run.began}-${round}`} />)}
    </>
  );
}
