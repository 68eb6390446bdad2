/*
 * Runs the reducer with setMissions and checks the steps it derives from the month's goals, and
 * when it replaces the missions.
 */
import { setMissions } from './actions';
import type { Goal } from './missions';
import { PrizeMissionsReducer } from './PrizeMissionsReducer';

/**
 * Holds just the fields these tests need; the cast hides that the others are absent.
 */
const goal = (moneyToSpend: number, isAchieved = false) =>
  ({ id: `g${moneyToSpend}`, moneyToSpend, isAchieved, isAvailable: true, points: 10 }) as Goal;

test.each([
  [0, [0, 0, 0], [100, 200, 300]],
  [350, [100, 200, 50], [0, 0, 250]],
  [900, [100, 200, 300], [0, 0, 0]],
])('%s reais fill the steps of the ladder one after the other', (bought, progress, missing) => {
  // The goals are totals since the month began, while steps are the differences: 100, 300 and 600
  // become 100, 200 and 300. Of 350 reais, 100 and 200 fill the first two steps, and 50 go to the
  // third, which still misses 250.
  const { brandMissions } = PrizeMissionsReducer(
    undefined,
    setMissions(
      [100, 300, 600].map((at) => goal(at)),
      bought,
      [],
    ),
  );
  expect(brandMissions.map((step) => step.goal)).toEqual([100, 200, 300]);
  expect(brandMissions.map((step) => step.progress)).toEqual(progress);
  expect(brandMissions.map((step) => step.missingPrice)).toEqual(missing);
});

test('a step is current once the one before it is reached', () => {
  const { brandMissions } = PrizeMissionsReducer(
    undefined,
    setMissions([goal(100, true), goal(300), goal(600)], 100, []),
  );
  // The achieved first step stays current beside the second; the third has to wait for the second.
  expect(brandMissions.map(({ isCurrentMission }) => isCurrentMission)).toEqual([true, true, false]);
});

test('a response without missions keeps them, an empty list clears them', () => {
  const missions = [{ id: 'm1' }] as never;
  const known = PrizeMissionsReducer(undefined, setMissions(null, 0, missions));
  // `toBe` asks for the very same array, not just equal contents.
  expect(PrizeMissionsReducer(known, setMissions(null, 0, null)).missions).toBe(missions);
  expect(PrizeMissionsReducer(known, setMissions([], 0, [])).missions).toEqual([]);
});
