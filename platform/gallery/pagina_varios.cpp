/*
 * Builds a gallery page: a form whose rows show single controls, each put by hand into a state
 * worth looking at. Every control ends up as a descendant of the page, through the form layout or
 * an explicit parent, so the one returned pointer is enough to own and delete them all. The static
 * object at the end ties the order number, the title and the building function together, and the
 * gallery window calls that function when it fills its stack.
 */
#include "galeria.h"
#include "shell/vccursor.h"
#include "shell/editors/vcipedit.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/widgets/vcprogresswidget.h"
#include "shell/windows/vcsizegrip.h"
#include "shell/windows/vcsplitter.h"
#include "shell/widgets/vcwidgetregla.h"
#include <QCursor>
#include <QFormLayout>
#include <QLabel>
#include <QProgressBar>
#include <QTextEdit>
#include <QVBoxLayout>

static QWidget *CreaPaginaVarios()
{
    auto *pPagina = new QWidget;
    auto *pForm = new QFormLayout(pPagina);
    auto *pIP = new VCIPEdit;
    pIP->setText("192.168.1.254");
    pForm->addRow(Texto("Dirección IP"), pIP);
    auto *pEtiqueta = new VCLabelTextIcon;
    pEtiqueta->setIcono(QPixmap(":/Resources/mo_tabla_m.png"));
    pEtiqueta->setTexto(Texto("Tabla de clientes"));
    pForm->addRow(Texto("Texto con icono"), pEtiqueta);

    auto *pRegla = new VCWidgetRegla(Qt::Horizontal);
    pForm->addRow(Texto("Regla"), pRegla);
    pRegla->MarcaRect(QRect(96, 0, 150, 25));
    auto *pVertical = new VCWidgetRegla(Qt::Vertical);
    pVertical->setMinimumHeight(220);
    pForm->addRow(Texto("Regla vertical"), pVertical);

    auto *pProgreso = new VCProgressWidget;
    pProgreso->onProgressChanged(VCProgressWidget::eCalculando);
    pProgreso->m_pProgressBar->setValue(30);
    pForm->addRow(Texto("Progreso"), pProgreso);

    auto *pSplitter = new VCSplitter(Qt::Horizontal, VCSplitter::eNormal);
    pSplitter->addWidget(new QTextEdit(Texto("Izquierda")));
    pSplitter->addWidget(new QTextEdit(Texto("Derecha")));
    pSplitter->setMaximumHeight(70);
    // handle(1) is the bar between the two editors, since Qt keeps handle(0) hidden at the edge.
    // Both widgets must have been added before, and the cast holds as long as VCSplitter creates
    // its handles as VCSplitterHandle.
    static_cast<VCSplitterHandle *>(pSplitter->handle(1))->m_nLongitud = 30;
    pForm->addRow(Texto("Separador"), pSplitter);

    auto *pCursores = new QWidget;
    auto *pFila = new QHBoxLayout(pCursores);
    pFila->setContentsMargins(0, 0, 0, 0);
    for (auto const &cursor : {qMakePair(int(VCCursor::eLapiz), Texto("Lápiz")), qMakePair(int(VCCursor::eVaso), Texto("Relleno")),
                               qMakePair(int(VCCursor::eGetColor), Texto("Tomar color"))}) {
        auto *pZona = new QLabel(cursor.second);
        pZona->setFrameShape(QFrame::StyledPanel);
        pZona->setAlignment(Qt::AlignCenter);
        pZona->setMinimumHeight(40);
        // The temporary VCCursor lives until the end of this statement, which is enough because
        // the widget keeps its own copy of the cursor.
        pZona->setCursor(*VCCursor(cursor.first).m_pCursor);
        pFila->addWidget(pZona);
    }
    pForm->addRow(Texto("Cursores"), pCursores);

    auto *pZona = new QWidget;
    pZona->setMinimumHeight(60);
    // Has a parent but no layout, so the size set below stays free to change; a layout would
    // impose its own.
    auto *pHoja = new QFrame(pZona);
    pHoja->setFrameShape(QFrame::StyledPanel);
    pHoja->setFocusPolicy(Qt::StrongFocus);
    pHoja->resize(180, 50);
    new VCSizeGrip(pHoja);
    pForm->addRow(Texto("Esquina"), pZona);
    return pPagina;
}

static const VCPaginaGaleria paginaVarios(12, QT_TRANSLATE_NOOP("Galeria", "Controles sueltos"), CreaPaginaVarios);
