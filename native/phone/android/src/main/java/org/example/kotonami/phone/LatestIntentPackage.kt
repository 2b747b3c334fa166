package org.example.kotonami.phone

import android.app.Activity
import android.content.Context
import android.content.Intent
import expo.modules.core.interfaces.Package
import expo.modules.core.interfaces.ReactActivityLifecycleListener

/**
 * Keeps the notification that brought the learner back. When Android has ended the app in the background, a tap on a
 * notification first starts it again with its old intent. The notification comes just after that in a new intent,
 * before anything listens for it. So the new intent takes the place of the old one: there the messaging library looks
 * when the app asks which notification has opened it.
 */
class LatestIntentPackage : Package {
  override fun createReactActivityLifecycleListeners(activityContext: Context): List<ReactActivityLifecycleListener> {
    return listOf(LatestIntentListener(activityContext as Activity))
  }
}

private class LatestIntentListener(private val activity: Activity) : ReactActivityLifecycleListener {
  override fun onNewIntent(intent: Intent): Boolean {
    activity.intent = intent
    return false
  }
}
