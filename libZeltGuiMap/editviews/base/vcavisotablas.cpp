/*
 * Puts a label above the content of a main window and fills it with one sentence for each table
 * reference that the registry can't resolve.
 */
#include "vcavisotablas.h"
#include "boxes/registry/vcmapestibador.h"
#include "model/vcmapobjeto.h"
#include <QBoxLayout>
#include <QMainWindow>

VCAvisoTablas::VCAvisoTablas(QMainWindow *pVista, QWidget *pDebajo)
{
    // The text contains identifiers. With the default format, QLabel could take one that looks
    // like markup for rich text.
    setTextFormat(Qt::PlainText);
    setWordWrap(true);
    setMargin(6);
    setAutoFillBackground(true);
    setBackgroundRole(QPalette::ToolTipBase);
    setForegroundRole(QPalette::ToolTipText);
    pVista->setCentralWidget(new QWidget);
    auto *pColumna = new QVBoxLayout(pVista->centralWidget());
    pColumna->setContentsMargins(0, 0, 0, 0);
    pColumna->setSpacing(0);
    pColumna->addWidget(this);
    pColumna->addWidget(pDebajo, 1);
    hide();
}

void VCAvisoTablas::Comprueba(QList<VCIdentificadorRef> const &tablas)
{
    QStringList aszAvisos;
    for (VCIdentificadorRef const &tabla : tablas) {
        // An empty reference names no table, so it causes no warning.
        if (!tabla.IsEmpty() && !GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla))
            aszAvisos.append(tr("No se encuentra la tabla %1.").arg(tabla.ObtenerIDLegible()));
    }
    setText(aszAvisos.join(QLatin1Char(' ')));
    setHidden(aszAvisos.isEmpty());
}
