import { useState } from 'react';
import { useIntl } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import background from 'assets/images/home/bg_minting_curve.webp';
import atLaunch from 'assets/images/home/minting_graph_0.webp';
import weekAgo from 'assets/images/home/minting_graph_1.webp';
import today from 'assets/images/home/minting_graph_2.webp';
import inOneYear from 'assets/images/home/minting_graph_3.webp';
import { mirrored } from 'libs/design-kit/mirrored';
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

const graphs = [atLaunch, weekAgo, today, inOneYear];

export function MintingCurve() {
  const { formatMessage } = useIntl();
  const [moment, setMoment] = useState(MintingCurveMoment.TODAY);
  const [rest, onRestLayout] = useOnLayout();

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
          <View onLayout={onRestLayout} style={styles.fill} />
        </View>
      </View>
      {rest.height > 0 && <ExplainerSheet collapsedHeight={rest.height + HANDLE_HEIGHT} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  hidden: { opacity: 0 },
  graph: { height: '55%' },
  panel: { alignItems: 'center' },
});
