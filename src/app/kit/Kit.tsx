import {ScrollView, Text, View} from 'react-native';
import {SafeAreaProvider} from 'react-native-safe-area-context';
import {Provider} from 'react-redux';
import {Hosts} from '@/components/hosts/Hosts';
import {Tap} from '@/components/Tap';
import {AppStore} from '@/store/store';
import {makeStyles} from '@/theme/styles';
import {Direction} from '../Direction';
import {sections} from './sections';
import {applySettings, change, choices, setting, type Setting} from './settings';

const ready = applySettings();

/** Every widget in its states, for development: open /kit in the browser. */
export default function Kit() {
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
  const wanted = setting('section');
  const shown = Object.entries(sections).filter(([name]) => !wanted || name === wanted);
  return (
    <ScrollView style={styles.page} keyboardShouldPersistTaps="handled">
      <View style={styles.switches}>
        <Choice
          name="section"
          options={{'': 'all', ...Object.fromEntries(Object.keys(sections).map(k => [k, k]))}}
        />
        {(Object.keys(choices) as Setting[]).map(name => (
          <Choice key={name} name={name} options={choices[name]} />
        ))}
      </View>
      {shown.map(([name, Section]) => (
        <View key={name}>
          <Text style={styles.title}>{name}</Text>
          <Section />
        </View>
      ))}
    </ScrollView>
  );
}

function Choice({name, options}: {name: Setting | 'section'; options: Record<string, string>}) {
  const styles = useStyles();
  const current = setting(name) || Object.keys(options)[0];
  return (
    <View style={styles.choice}>
      {Object.entries(options).map(([value, label]) => (
        <Tap
          key={value}
          onPress={() => change(name, value)}
          style={[styles.chip, value === current && styles.chosen]}
        >
          <Text style={styles.chipText}>{label}</Text>
        </Tap>
      ))}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  switches: {padding: 12, gap: 6, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: t.sunken},
  choice: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    borderRadius: t.radius.sm,
    backgroundColor: t.surface,
  },
  chip: {paddingHorizontal: 8, paddingVertical: 5, borderRadius: t.radius.sm},
  chosen: {backgroundColor: t.tint},
  chipText: {fontFamily: t.fonts.medium, fontSize: 11, color: t.text},
  title: {fontFamily: t.fonts.bold, fontSize: 22, color: t.text, padding: 16},
}));
