/*
 * Shows dials and clocks, with two thumb wheels that drive the gauge and the thermometer through
 * signals. One clock is set to a fixed date and time and gets its own date text.
 */
#include "galeria.h"
#include "graphics/vclockwidget.h"
#include "graphics/vgaugewidget.h"
#include "graphics/vthermometerwidget.h"
#include "graphics/vthumbwheel.h"
#include <QGridLayout>

static QWidget *CreaPaginaInstrumentos()
{
    QWidget *pPagina = new QWidget;
    VGaugeWidget *pMedidor = new VGaugeWidget;
    VThermometerWidget *pTermometro = new VThermometerWidget;
    VThumbWheel *pRueda = new VThumbWheel(0, 320, 20, 190, Qt::Horizontal);
    VThumbWheel *pRuedaVertical = new VThumbWheel(0, 80, 5, 0, Qt::Vertical);
    // setValue is overloaded, so QOverload has to name the int version.
    QObject::connect(pRueda, &QAbstractSlider::valueChanged, pMedidor, QOverload<int>::of(&VCMedidorWidget::setValue));
    QObject::connect(pRuedaVertical, &QAbstractSlider::valueChanged, pTermometro,
                     QOverload<int>::of(&VCMedidorWidget::setValue));
    // The wheel got its starting value before the connection existed, so it is copied by hand. The
    // vertical wheel changes after its connection, and the signal carries the 42.
    pMedidor->setValue(pRueda->value());
    pRuedaVertical->setValue(42);
    VClockWidget *pReloj = new VClockWidget;
    VClockWidget *pParado = new VClockWidget;
    pParado->setDateTime(QDateTime(QDate(2024, 2, 29), QTime(10, 9, 35)));
    // Works on a local copy, so the changes reach the clock only through SetTextoFecha.
    VClockWidget::VCTexto fecha = pParado->GetTextoFecha();
    fecha.font.setPointSize(11);
    fecha.nOffset = 26;
    pParado->SetTextoFecha(fecha);

    QGridLayout *pLayout = new QGridLayout(pPagina);
    pLayout->addWidget(pMedidor, 0, 0);
    pLayout->addWidget(pRueda, 1, 0);
    pLayout->addWidget(pTermometro, 0, 1);
    pLayout->addWidget(pRuedaVertical, 0, 2);
    pLayout->addWidget(pReloj, 2, 0);
    pLayout->addWidget(pParado, 2, 1);
    pLayout->setColumnStretch(0, 1);
    pLayout->setColumnStretch(1, 1);
    return pPagina;
}

static const VCPaginaGaleria paginaInstrumentos(50, QT_TRANSLATE_NOOP("Galeria", "Instrumentos"), CreaPaginaInstrumentos);
