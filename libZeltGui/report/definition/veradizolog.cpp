/*
 * Defines the logging category "veradizo", which by default passes warnings and more severe
 * messages.
 */
#include "veradizolog.h"

Q_LOGGING_CATEGORY(veradizoLog, "veradizo", QtWarningMsg)
