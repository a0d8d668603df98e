#pragma once
#include <QLoggingCategory>

// The engine's traces are off until asked for: QT_LOGGING_RULES="veradizo.debug=true".
Q_DECLARE_LOGGING_CATEGORY(veradizoLog)
