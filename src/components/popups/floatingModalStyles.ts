/*
 * Supplies the styles of a sheet at the bottom of the screen in three parts: fixed layout, colours
 * by light or dark mode, and content padding by argument. A component combines them, so
 * `generalStyles` leaves the colours that depend on the mode to the themed part.
 */
import { createStyles } from '@/theme/createStyles';
import type { StyleVariable } from '@/theme/styleVariables';
import { withTheme } from '@/theme/withTheme';

/** Styles that are the same in light and dark mode. */
export const generalStyles = createStyles({
  overlay: { margin: 0, justifyContent: 'flex-end' },
  keyboard: { flexShrink: 1 },
  box: {
    flexShrink: 1,
    justifyContent: 'space-between',
    borderTopLeftRadius: '$defaultBorderRadius',
    borderTopRightRadius: '$defaultBorderRadius',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    width: '100%',
    borderBottomWidth: 0.5,
  },
  spokenTitle: { position: 'absolute', left: 0, width: 1, height: '100%' },
  headerSlot: { width: 60, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, flexDirection: 'row', justifyContent: 'center', paddingVertical: 8 },
  titleText: { fontSize: 14, textAlign: 'center' },
  body: { flexGrow: 0 },
  button: { flexDirection: 'row', justifyContent: 'space-between' },
  lowButton: { maxHeight: 54 },
  buttonIcon: { width: 24 },
  buttonText: { flexShrink: 1, textAlign: 'center', color: '$tertiaryFontColor' },
  loader: { flex: 1, height: 24 },
});

/**
 * Title and header icon share `font`, so they stay equally legible on the background. For `ke` the
 * icon has a colour of its own, the same in both modes.
 */
const themed = (background: StyleVariable, border: StyleVariable, font: StyleVariable) =>
  withTheme(
    {
      box: { backgroundColor: background },
      header: { borderBottomColor: border },
      headerIcon: { color: font },
      title: { color: font },
    },
    { ru: {}, ke: { headerIcon: { color: '$primaryColorV2Colors' } } },
  );
/**
 * Both sets are built once when the module loads, so `themedStylesFunction` returns the same
 * object for the same mode on each render.
 */
const light = themed('$secondaryBackgroundColor', '$defaultBorderColor', '$primaryFontColor');
const dark = themed('$darkModeBackgroundColor', '$darkModeDefaultBorderColor', '$darkModePrimaryFontColor');

export const themedStylesFunction = (darkMode: boolean) => (darkMode ? dark : light);

/**
 * Sets no bottom padding: (16, true) gives 16 at the top and the sides, and content that grows to
 * fill a fixed height.
 */
export const contentStylesFunction = (padding: number, fixedHeight: boolean) => ({
  flexGrow: fixedHeight ? 1 : 0,
  paddingTop: padding,
  paddingHorizontal: padding,
});
