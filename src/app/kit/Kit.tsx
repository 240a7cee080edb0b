/*
 * Builds a page of component examples with a toolbar of settings on top. The settings are applied
 * when the module loads, before anything renders. `Kit` then wraps `Page` in the providers that
 * the components rely on, and `Page` renders the sections picked by the `section` setting. No
 * setting is kept in React state here: chips write with `setSetting`, and `Page` and
 * `SettingPicker` read with `getSetting` during render.
 */
import {ScrollView, Text, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Hosts} from '@/components/hosts/Hosts';
import {Tap} from '@/components/Tap';
import {AppStore} from '@/store/store';
import {makeStyles} from '@/theme/styles';
import {Direction} from '../Direction';
import {sections} from './sections';
import {applySettings, setSetting, settingOptions, getSetting, type Setting} from './settings';

/**
 * Runs once per module load, outside the component, so a new render does not apply the settings
 * again.
 */
const ready = applySettings();

/** A development page that shows the shared components in their states. Open /kit in the browser. */
export default function Kit() {
  // `ready` is a constant, so after a falsy result the page stays blank until the module is loaded
  // again.
  if (!ready) return null;
  return (
    <SafeAreaProvider>
      <Provider store={AppStore}>
        <Direction>
          <Hosts>
            <Page />
          </Hosts>
        </Direction>
      </Provider>
    </SafeAreaProvider>
  );
}

function Page() {
  const styles = useStyles();
  const selectedSection = getSetting('section');
  // With no section selected every entry passes. A name that matches no key leaves the toolbar
  // alone on the page.
  const visibleSections = Object.entries(sections).filter(
    ([name]) => !selectedSection || name === selectedSection,
  );
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <View style={styles.toolbar}>
        <SettingPicker
          name="section"
          options={{'': 'all', ...Object.fromEntries(Object.keys(sections).map(k => [k, k]))}}
        />
        {(Object.keys(settingOptions) as Setting[]).map(name => (
          <SettingPicker key={name} name={name} options={settingOptions[name]} />
        ))}
      </View>
      {visibleSections.map(([name, Section]) => (
        <View key={name} testID="kitSection">
          <Text style={styles.title}>{name}</Text>
          <Section />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * `options` maps the stored value to its label; for example, the value '' has the label 'all' in
 * the section picker.
 */
function SettingPicker({name, options}: {name: Setting | 'section'; options: Record<string, string>}) {
  const styles = useStyles();
  // An unset or empty setting highlights the first option. Object keys that look like whole
  // numbers come before the others, in ascending order, so for those the first key may not be the
  // first one written.
  const current = getSetting(name) || Object.keys(options)[0];
  return (
    <View style={styles.picker}>
      {Object.entries(options).map(([value, label]) => (
        <Tap
          key={value}
          onPress={() => setSetting(name, value)}
          style={[styles.chip, value === current && styles.selected]}
        >
          <Text style={styles.chipText}>{label}</Text>
        </Tap>
      ))}
    </View>
  );
}

// The page's own font sizes are unscaled, so that the text size setting affects only the examples.
const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  toolbar: {padding: 12, gap: 6, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: t.surfaceVariant},
  picker: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: t.radius.sm,
    backgroundColor: t.surface,
  },
  chip: {paddingHorizontal: 8, paddingVertical: 5, borderRadius: t.radius.sm},
  selected: {backgroundColor: t.tint},
  chipText: {fontFamily: t.fonts.medium, fontSize: 11, color: t.text},
  title: {fontFamily: t.fonts.bold, fontSize: 22, color: t.text, padding: 16},
}));
