import { useIsFocused } from "@react-navigation/native";
import { StatusBar } from "expo-status-bar";
import { useEffect, useEffectEvent, useState } from "react";
import { Image, StyleSheet, View } from "react-native";
import { usePermissionAlert } from "@/kit/usePermissionAlert";
import frame from "@/assets/screen/QRCode/qr_scanner.png";
import lightOn from "@/assets/screen/QRCode/scanning_icon_flash.png";
import lightOff from "@/assets/screen/QRCode/scanning_icon_flash_off.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { onAppActive } from "@/platform/appState";
import { log } from "@/platform/log";
import { askPermission, mayUseCamera } from "@/platform/permissions";
import { Scanner } from "@/platform/scanner";
import { Slider } from "@/platform/slider";
import DeviceDimensions, { useRoomAcross } from "@/widgets/DeviceDimensions";
import { BackText } from "@/widgets/headers/BackText";
import { useTopMargin } from "@/widgets/headers/useTopMargin";
import { Spinner } from "@/widgets/loaders/Spinner";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";
import { useScan } from "./useScan";

/** Points the camera at the code on a book's page, and leads to what is heard there. */
export function QRScannerScreen() {
  const { translations } = useTranslate();
  const topMargin = useTopMargin();
  const isFocused = useIsFocused();
  const hasCamera = useCamera();
  const { isBusy, onCode } = useScan();
  const [zoom, setZoom] = useState(0);
  const [hasLight, setHasLight] = useState(false);
  const width = useRoomAcross();
  const frameSize = Math.min(width * 0.7, DeviceDimensions.ScreenHeight * 0.45);

  return (
    <View style={styles.page}>
      <StatusBar style="light" />
      {hasCamera && isFocused && (
        <Scanner
          zoom={zoom}
          hasLight={hasLight}
          style={StyleSheet.absoluteFill}
          onCode={onCode}
        />
      )}
      <View style={[styles.shade, styles.top, { paddingTop: topMargin }]}>
        <BackText color={constant.WHITE} />
        <Press
          accessibilityLabel={translations["QR.Scanner.Light"]}
          aria-selected={hasLight}
          style={styles.light}
          onPress={() => setHasLight(!hasLight)}
        >
          <Image source={hasLight ? lightOn : lightOff} />
        </Press>
      </View>
      <View style={styles.middle}>
        <View style={styles.shade} />
        <Image
          source={frame}
          resizeMode="contain"
          style={{ width: frameSize, height: frameSize }}
        />
        <View style={styles.shade} />
      </View>
      <View style={[styles.shade, styles.bottom]}>
        <View style={styles.zoom}>
          <Text style={styles.sign}>-</Text>
          <Slider
            accessibilityLabel={translations["QR.Scanner.Zoom"]}
            style={{ width: width * 0.6, height: 44 }}
            minimumValue={0}
            maximumValue={1}
            value={zoom}
            minimumTrackTintColor={constant.WHITE}
            maximumTrackTintColor="#FFFFFF80"
            thumbTintColor={constant.WHITE}
            onValueChange={setZoom}
          />
          <Text style={styles.sign}>+</Text>
        </View>
        <Text style={styles.hint}>{translations["QR.Scanner.Content"]}</Text>
      </View>
      {isBusy && (
        <View style={styles.busy}>
          <Spinner size={40} thickness={4} color={constant.WHITE} duration={800} />
        </View>
      )}
    </View>
  );
}

/**
 * Asks for the camera, which may have been refused at the start. Answers whether it may be used; the
 * learner may allow it in the phone's settings meanwhile.
 */
function useCamera(): boolean {
  const tellRefused = usePermissionAlert();
  const [isAllowed, setIsAllowed] = useState(false);

  const refuse = useEffectEvent(() => tellRefused({ cancelable: false }));
  useEffect(() => {
    let isLeft = false;
    askPermission("camera").then(
      (answer) => {
        if (isLeft) return;
        if (answer === "granted") setIsAllowed(true);
        else refuse();
      },
      (error) => log.error("useCamera", error),
    );
    return () => {
      isLeft = true;
    };
  }, []);
  useEffect(() => {
    if (isAllowed) return;
    return onAppActive(() => {
      mayUseCamera().then(setIsAllowed, (error) => log.warn("useCamera", error));
    });
  }, [isAllowed]);
  return isAllowed;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: constant.BLACK },
  // Darkens the camera's picture: white texts couldn't be read over white paper.
  shade: { flex: 1, backgroundColor: "#00000099" },
  top: {
    flexDirection: "row",
    justifyContent: "space-between",
    alignItems: "flex-start",
    paddingHorizontal: space.page,
  },
  light: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  middle: { flexDirection: "row" },
  bottom: { flex: 2, alignItems: "center", gap: space.sm, paddingTop: space.md },
  zoom: { flexDirection: "row", alignItems: "center", gap: space.sm },
  sign: { ...type.fs20B, color: constant.WHITE },
  hint: {
    ...type.fs14,
    lineHeight: 22,
    marginHorizontal: 40,
    textAlign: "center",
    color: constant.WHITE,
  },
  busy: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "#00000080",
    // Lets presses through: a learner who doesn't want to wait can go back.
    pointerEvents: "none",
  },
});
