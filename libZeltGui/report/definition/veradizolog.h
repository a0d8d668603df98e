#pragma once
#include <QLoggingCategory>

// Debug messages of the report engine. QT_LOGGING_RULES="veradizo.debug=true" switches them on.
Q_DECLARE_LOGGING_CATEGORY(veradizoLog)
