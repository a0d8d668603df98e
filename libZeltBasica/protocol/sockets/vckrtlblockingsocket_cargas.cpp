/*
 * Applies the macro ZELT_CARGA_KRTL to Qt's text, date and time classes.
 */
#include "protocol/cargaskrtl.h"
#include <QDateTime>

ZELT_CARGA_KRTL(QString)
ZELT_CARGA_KRTL(QStringList)
ZELT_CARGA_KRTL(QDate)
ZELT_CARGA_KRTL(QTime)
ZELT_CARGA_KRTL(QDateTime)
