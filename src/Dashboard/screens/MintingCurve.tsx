/*
 * Shows the step exchange rate as a curve at one of four moments, with a panel to choose the
 * moment and a sheet that explains it. The chosen moment is the only state that the user changes
 * here; the header, the graphs and the panel all follow it. The sheet depends on the layout
 * instead: its collapsed height comes from the space that is left under the panel.
 */
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/bg_minting_curve.webp';
import atLaunch from 'assets/images/home/minting_graph_0.webp';
import weekAgo from 'assets/images/home/minting_graph_1.webp';
import today from 'assets/images/home/minting_graph_2.webp';
import inOneYear from 'assets/images/home/minting_graph_3.webp';
import { mirrored } from 'libs/design-kit/mirrored';
import { rem } from 'src/shared/design';
import { useOnLayout } from 'src/shared/hooks/useOnLayout';
import { stepsExchange } from 'src/shared/testIds';
import { FastImage } from 'src/shared/ui/FastImage/FastImage';
import { BackBar } from '../components/BackBar';
import { BottomPanel } from '../components/MintingCurve/BottomPanel';
import { ExplainerSheet, HANDLE_HEIGHT } from '../components/MintingCurve/ExplainerSheet';
import { MintingCurveHeader } from '../components/MintingCurve/MintingCurveHeader';
import { MintingCurveMoment } from '../components/MintingCurve/moments';

const messages = {
  title: { id: 'Dashboard.screens.MintingCurve.title', defaultMessage: 'Step exchange rate' },
};

/**
 * The position in this array is compared with the chosen moment, so the order has to match the
 * numbers of MintingCurveMoment. A graph put in between would shift those after it to the wrong
 * moment.
 */
const graphs = [atLaunch, weekAgo, today, inOneYear];

export function MintingCurve() {
  const { formatMessage } = useIntl();
  const [moment, setMoment] = useState(MintingCurveMoment.TODAY);
  // An empty view fills the space under the panel just to be measured. The sheet is mounted once
  // that height is above 0, and its collapsed height is this space plus its handle.
  const [rest, onRestLayout] = useOnLayout();

  // The graphs lie on top of each other and differ only in opacity. Only the visible one has a
  // testID, so a test can tell from it which graph is chosen.
  return (
    <View style={styles.fill}>
      <BackBar title={formatMessage(messages.title)} />
      <View style={styles.fill}>
        <FastImage
          source={background}
          resizeMode="stretch"
          aria-hidden
          style={styles.cover}
          testID={stepsExchange.overlay}
        />
        <MintingCurveHeader moment={moment} />
        <View style={styles.fill}>
          <View aria-hidden style={[styles.graph, mirrored]}>
            {/* All four graphs are there, so that none has to load when it is chosen. */}
            {graphs.map((source, index) => (
              <FastImage
                key={index}
                source={source}
                resizeMode="contain"
                style={[styles.cover, index !== moment && styles.hidden]}
                testID={index === moment ? `graphImage-${index}` : undefined}
              />
            ))}
          </View>
          <View style={styles.panel} testID={stepsExchange.bottomPanelContainer}>
            <BottomPanel moment={moment} onChange={setMoment} />
          </View>
          <View onLayout={onRestLayout} style={styles.rest} />
        </View>
      </View>
      {rest.height > 0 && <ExplainerSheet collapsedHeight={rest.height + HANDLE_HEIGHT} />}
    </View>
  );
}

/**
 * In React Native a view doesn't shrink unless told to, so only the graph gives way. Say the area
 * is 400 high, the panel 80 and rem(112) is 112: the graph wants 220, which makes 412, and it
 * shrinks to 208.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  // On a short phone the curve makes room for the explainer's heading and button.
  graph: { height: '55%', flexShrink: 1 },
  panel: { alignItems: 'center' },
  rest: { flexGrow: 1, flexBasis: rem(112) },
});
