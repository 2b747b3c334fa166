import { headerLogo, landingLogo } from "./brand";
import * as drawn from "./drawings";
import { centred, colours, figure, icon, layers, type Picture } from "./picture";

/**
 * Entries lean on one colour for each area: red for home, sign-in and member pages, teal for
 * audio, blue for words and exams. Silver often marks the inactive twin of a coloured picture, as
 * in kiv_icon_mp3_gray beside kiv_icon_mp3_green. The colour is passed entry by entry, so a new
 * picture has to name its own. A change to the shared colours reaches all entries that use them,
 * and the drawings that use them too. White pictures have no ground of their own unless a helper
 * adds one, so they need a darker surface behind them.
 */
const { white, red, blue, teal, grey, silver } = colours;
/**
 * For the filled icons of the tab bar, between grey and silver in brightness. Each filled icon has
 * a twin with "_outline" in its name, made from the same icon but in white and larger: 32 points
 * instead of 26. Swapping one for the other therefore changes the size of the picture as well as
 * its look, and a new tab needs both entries.
 */
const tabGrey = "#9A9A9A";

/** Buttons of an area's menu fill a square of about 50 points. */
const menu = (name: string, colour: string) =>
  centred(icon(name, colour, 38, "duotone"), 50);

/** Buttons of the players: the picture is 10 points smaller than the round button. */
const control = (name: string, colour: string, size: number, buttonSize: number) =>
  centred(icon(name, colour, size, "fill"), buttonSize - 10);

/**
 * The icon of 27 sits in a box of 32, which leaves 2.5 points on each side. The half point does no
 * harm: the picture is first drawn six times as large, where the margin is 15 whole pixels, and
 * then made smaller. The home and word screens use it in red and blue with the same box, so the
 * two are interchangeable in a layout. For a speaker on a coloured disc there is soundButton,
 * which sizes its icon by the button's height instead.
 */
const speaker = (colour: string) => centred(icon("speaker-high", colour, 27, "fill"), 32);

/**
 * Marks a sound or video track, in teal or silver. Both colours come from the same icon at the
 * same size, so one can replace the other without anything moving. There is no margin: the icon's
 * box is the whole picture, 40 points, which gives files of 40, 80 and 120 pixels. Wrapping it in
 * centred, as menu does, would make the picture larger and shift what is laid out around it.
 */
const track = (name: string, colour: string) => icon(name, colour, 40, "duotone");

/**
 * Every picture that has a name in the app, by folder.
 * Sizes are points. Where a screen tints a picture, its colour here doesn't show.
 */
export const pictures: Record<string, Record<string, Picture>> = {
  figure: {
    popup_photo_clock: drawn.scene("alarm-clock", "#DDF3F0"),
    popup_photo_download: drawn.scene("inbox-tray", "#DCE8F5"),
    popup_photo_search: drawn.scene("magnifying-glass-tilted-left", "#FBE3E5"),
    popup_photo_search2: drawn.scene("wastebasket", "#FBE3E5"),
    popup_photo_signout: drawn.scene("parrot", "#DCE8F5", "waving-hand"),
    test_icon_end: drawn.scene("trophy", "#DCE8F5", "party-popper"),
  },

  icons: {
    question_mark: icon("question", red, 24),
  },

  "screen/AudioPlayer": {
    conversation_loop1: drawn.loops(1),
    conversation_loop2: drawn.loops(2),
    conversation_loop3: drawn.loops(3),
    kiv_icon_arrow_down: icon("caret-down", grey, 24, "bold"),
    kiv_icon_clock: icon("timer", teal, 26),
    kiv_icon_delete: drawn.closeMark(20),
    kiv_icon_mode1: centred(icon("repeat-once", teal, 24), 26),
    kiv_icon_mode2: centred(icon("repeat", teal, 24), 26),
    kiv_icon_mode3: centred(icon("queue", teal, 24), 26),
    kiv_icon_mp3_gray: track("music-notes", silver),
    kiv_icon_mp3_green: track("music-notes", teal),
    kiv_icon_musicname: icon("music-note", teal, 18, "fill"),
    kiv_icon_next: control("skip-forward", teal, 26, 50),
    kiv_icon_pause_l: control("pause", teal, 32, 50),
    kiv_icon_play_l: control("play", teal, 32, 50),
    kiv_icon_previous: control("skip-back", teal, 26, 50),
    kiv_icon_search: icon("magnifying-glass", grey, 20),
    "kiv_icon_speed_0.7": drawn.speed("0.7"),
    "kiv_icon_speed_0.8": drawn.speed("0.8"),
    "kiv_icon_speed_1.0": drawn.speed("1.0"),
    "kiv_icon_speed_1.2": drawn.speed("1.2"),
    kiv_small_play_button: icon("monitor-play", teal, 26),
  },

  "screen/Common": {
    kiv_icon_like: icon("heart", red, 22, "fill"),
    kiv_icon_like_outline: icon("heart", red, 22),
    kiv_icon_player: icon("vinyl-record", white, 28),
    navigation_icon_scanning: drawn.headerIcon("scan"),
    navigation_icon_search: drawn.headerIcon("magnifying-glass"),
  },

  "screen/Exam": {
    daily_answer_close: icon("x-circle", blue, 28),
    daily_figure: drawn.examFigure,
    linked_nodes: drawn.linkedNodes,
    test_icon_arrowdown: drawn.smallChevron,
    test_icon_check: icon("check", white, 16, "bold"),
    test_icon_test: menu("exam", blue),
    up_arrow_icon: icon("caret-up", white, 22, "bold"),
  },

  "screen/ExamArea": {
    answer: icon("lightbulb", blue, 30, "duotone"),
    arrow_left: icon("caret-left", blue, 24, "bold"),
    arrow_right: icon("caret-right", blue, 24, "bold"),
    list: icon("list-checks", blue, 30),
    pause: icon("pause-circle", blue, 28),
    pause_figure: drawn.scene("teacup-without-handle", "#DCE8F5"),
    pin: icon("push-pin", blue, 30, "fill"),
    pin_grey: icon("push-pin", silver, 30),
    pin_light: icon("push-pin", "#7FA6C4", 30),
    pin_small: icon("push-pin", blue, 14, "fill"),
    star: icon("star", blue, 18, "fill"),
    "type1-speaker": drawn.soundButton(blue, 48),
    "type1-speaker_grey": drawn.soundButton(silver, 48),
    "type2-speaker": drawn.soundButton(blue, 129, 120),
    "type2-speaker_grey": drawn.soundButton(silver, 129, 120),
  },

  "screen/Homepage": {
    all_icon_cancel: icon("x-circle", red, 28),
    cancel: drawn.closeMark(30),
    home_figure_daily: drawn.dailyWord,
    home_figure_event: drawn.announcer,
    home_icon_cloud: centred(icon("cloud-check", red, 46, "duotone"), 96, 57),
    home_icon_dialog: drawn.bubble,
    home_icon_download: icon("download-simple", red, 13, "bold"),
    home_icon_speaker: speaker(red),
    home_icon_user: icon("users", red, 18, "fill"),
    home_photo_contact: drawn.face({
      title: "常見問題",
      english: "Help",
      ink: "#4A3B86",
      ground: ["#F1EDFC", "#CFC5F2"],
      picture: figure("red-question-mark", 80),
    }),
    home_photo_conversation: drawn.face({
      title: "會話",
      english: "Conversation",
      ink: "#9C1026",
      ground: ["#FDECEE", "#F7BFC7"],
      picture: drawn.conversation,
    }),
    home_photo_en: drawn.face({
      title: "單字",
      english: "Words",
      ink: "#0F4582",
      ground: ["#E9F2FB", "#B9D5F0"],
      picture: figure("books", 80),
    }),
    home_photo_kiv: drawn.face({
      title: "書籍音檔",
      english: "KIV Audio",
      ink: "#0E6159",
      ground: ["#E2F6F3", "#A9DDD6"],
      picture: figure("headphone", 80),
    }),
    home_photo_kiv_click: drawn.face({
      title: "書籍音檔",
      english: "KIV Audio",
      ink: "#0E6159",
      ground: ["#C9EBE6", "#8ECCC4"],
      picture: figure("headphone", 80),
    }),
    home_photo_test: drawn.face({
      title: "檢測",
      english: "Exams",
      ink: "#8A4B00",
      ground: ["#FFF5E0", "#FBD699"],
      picture: figure("memo", 80),
    }),
    logo: headerLogo,
    logo_on_flag: drawn.flag,
    search_arrow_right: icon("caret-right", red, 14, "bold"),
    slider_show_more: icon("arrow-circle-right", red, 30),
    video_banner_play_icon: drawn.playMark,
  },

  "screen/KivHome": {
    kiv_audio_list_button: icon("headphones", teal, 26),
    kiv_icon_arrowright: icon("caret-right", silver, 15, "bold"),
    kiv_icon_cloud: menu("cloud-check", teal),
    kiv_icon_hot: menu("fire", teal),
    kiv_icon_music: menu("headphones", teal),
    kiv_icon_new: menu("sparkle", teal),
    kiv_icon_pause_m: icon("pause", white, 20, "fill"),
    kiv_icon_play_m: icon("play", white, 20, "fill"),
    kiv_icon_video: menu("monitor-play", teal),
    kiv_icon_videocam_m: icon("video-camera", white, 20, "fill"),
    kiv_video_play_gray: track("monitor-play", silver),
    kiv_video_play_green: track("monitor-play", teal),
  },

  "screen/Landing": {
    loading_icon_apple: icon("apple-logo", "#000000", 32, "fill"),
    loading_icon_bag_outline: icon("briefcase", red, 24),
    loading_icon_date_outline: icon("calendar-dots", red, 24),
    loading_icon_earth_outline: icon("globe-hemisphere-east", red, 24),
    loading_icon_facebook: icon("facebook-logo", "#1877F2", 32, "fill"),
    loading_icon_gender_outline: icon("gender-intersex", red, 24),
    loading_icon_google: drawn.google,
    loading_icon_logo: landingLogo,
    loading_icon_mail_outline: icon("envelope-simple", red, 24),
    loading_icon_orange: icon("circle-notch", "#F28C28", 32, "bold"),
    loading_icon_password: icon("lock-key", red, 24),
    loading_icon_password_outline: icon("lock-simple", red, 24),
    loading_icon_phone: icon("device-mobile", red, 24),
    loading_icon_school_outline: icon("graduation-cap", red, 24),
    loading_icon_secure: icon("shield-check", red, 24),
    loading_icon_user: icon("user", red, 24),
  },

  "screen/Member": {
    all_icon_account: icon("user-circle", red, 26),
    all_icon_help: icon("question", red, 26),
    all_icon_language: icon("translate", red, 26),
    all_icon_logout: icon("sign-out", red, 26),
    all_icon_recommendation: icon("thumbs-up", red, 26),
    all_icon_recording: icon("chart-line-up", red, 26),
    all_icon_reminder: icon("bell", red, 26),
    all_icon_service: icon("headset", red, 26),
    all_icon_setting: icon("gear-six", red, 26),
    all_icon_storage: icon("hard-drives", red, 26),
    all_photo_member: drawn.member,
  },

  "screen/MyWord": {
    word_icon_card: icon("cards", blue, 44, "duotone"),
    word_icon_card_2: icon("cards", silver, 44, "duotone"),
    word_icon_card_xl: figure("spiral-notepad", 80),
    word_icon_delect: icon("trash", white, 26),
    word_icon_edit: icon("pencil-simple-line", blue, 25),
    word_icon_pause: icon("stop-circle", red, 28, "fill"),
    word_icon_record: icon("microphone", blue, 28, "fill"),
  },

  "screen/Notify": {
    all_icon_new: icon("sparkle", red, 24, "fill"),
    all_icon_sale: icon("megaphone", red, 24, "fill"),
  },

  "screen/QRCode": {
    qr_scanner: drawn.scannerFrame,
    scanning_icon_flash: icon("lightning", "#FFD54A", 30, "fill"),
    scanning_icon_flash_off: icon("lightning-slash", white, 30),
  },

  "screen/Search": {
    kiv_icon_download_orange: icon("download-simple", "#F28C28", 13, "bold"),
    search_icon_compass: layers(60, 55, { picture: figure("compass", 54), x: 3, y: 0.5 }),
  },

  "screen/Tabbar": {
    tabbar_icon_home: icon("house", tabGrey, 26, "fill"),
    tabbar_icon_home_outline: icon("house", white, 32),
    tabbar_icon_like: icon("heart", tabGrey, 26, "fill"),
    tabbar_icon_like_outline: icon("heart", white, 32),
    tabbar_icon_mall: icon("storefront", tabGrey, 26, "fill"),
    tabbar_icon_mall_outline: icon("storefront", white, 32),
    tabbar_icon_menu: icon("squares-four", tabGrey, 26, "fill"),
    tabbar_icon_menu_outline: icon("squares-four", white, 32),
    tabbar_icon_notice: icon("bell", tabGrey, 26, "fill"),
    tabbar_icon_notice_outline: icon("bell", white, 32),
    tabbar_icon_user: icon("user", tabGrey, 26, "fill"),
    tabbar_icon_user_outline: icon("user", white, 32),
  },

  "screen/VideoPlayer": {
    kiv_icon_videofast: drawn.jump("arrow-clockwise"),
    kiv_icon_videofull: icon("corners-out", white, 32),
    kiv_icon_videonarrow: icon("corners-in", white, 32),
    kiv_icon_videopause: centred(icon("pause", white, 46, "fill"), 60),
    kiv_icon_videoplay: centred(icon("play", white, 46, "fill"), 60),
    kiv_icon_videoreverse: drawn.jump("arrow-counter-clockwise"),
  },

  "screen/Word": {
    all_icon_cancel: icon("x-circle", blue, 28),
    book_action: icon("book-open-text", blue, 32, "duotone"),
    conversation_figure: drawn.conversationFigure,
    kiv_icon_filter_B: icon("funnel", blue, 14, "fill"),
    word_figure: drawn.wordFigure,
    word_icon_analysis: drawn.radar(white, 26),
    word_icon_card: menu("cards", blue),
    word_icon_card_outline: icon("cards", white, 26),
    word_icon_cloud: menu("cloud-check", blue),
    word_icon_correct: centred(icon("circle", blue, 38, "bold"), 50),
    word_icon_country: menu("globe-hemisphere-east", blue),
    word_icon_download: icon("download-simple", white, 15, "bold"),
    word_icon_hot: menu("fire", blue),
    word_icon_like: drawn.heartOnCover,
    word_icon_like_outline: icon("heart", white, 22, "bold"),
    word_icon_mute: icon("speaker-slash", white, 24, "fill"),
    word_icon_new: menu("sparkle", blue),
    word_icon_speaker: speaker(blue),
    word_icon_speaker2: icon("speaker-high", white, 24, "fill"),
    word_icon_speaker_xl: drawn.soundButton(blue, 100),
    word_icon_star: icon("star", blue, 18, "fill"),
    word_icon_star_red: icon("star", red, 18, "fill"),
    word_icon_word_icon_analysis_xl: drawn.radar(blue, 72),
    word_icon_wrong: centred(icon("x", red, 38, "bold"), 50),
  },

  "screen/WordLock": {
    word_icon_badge: centred(figure("sports-medal", 84), 100),
    word_icon_test: icon("exam", white, 36),
    word_icon_test_xl: figure("memo", 80),
    word_icon_unlock: icon("lock-simple-open", blue, 26, "duotone"),
  },
};
