/*
 * Shows the logical printers in a tree whose cells can be edited, and saves the assignments when
 * the dialog is destroyed. The model works with the shared manager of logical printers, so there
 * is nothing to confirm or cancel: the only button closes the dialog, and the destructor saves
 * whichever way it was closed.
 */
#include "vconfigimpresoraslogicasdlg.h"
#include "shell/vcapplication.h"
#include "shell/vcgestorrecursos.h"
#include "shell/windows/vcheaderbox.h"
#include "shell/itemviews/vctreeview.h"
#include "vcgestorimpresoraslogicas.h"
#include "vcimpresoraslogicastreemodel.h"
#include <QHBoxLayout>
#include <QHeaderView>
#include <QPushButton>

using Modelo = VCImpresorasLogicasTreeModel;

VConfigImpresorasLogicasDlg::VConfigImpresorasLogicasDlg(QWidget *pParent)
    : VCDialog(tr("Conexiones a impresoras"), pParent)
{
    // Without an application object or a valid colour the header uses the highlight colour of the
    // palette.
    const QColor color = GetApplication() ? GetApplication()->GetColorApp(VCApplication::eColorNinguno) : QColor();
    SetHeaderBox(new VCHeaderBox(Qt::white, color.isValid() ? color : palette().color(QPalette::Highlight), tr("Impresoras lógicas"), 1.6));

    auto *pVista = new VCTreeView(this);
    pVista->setModel(new Modelo(GetGestorImpresorasLogicas(), pVista));
    pVista->setItemDelegate(new VCImpresorasLogicasTreeDelegate(pVista));
    pVista->setRootIsDecorated(false);
    pVista->expandAll();
    constexpr int nHolgura = 64;
    for (int nColumna : {Modelo::eNombre, Modelo::eConexion}) {
        pVista->resizeColumnToContents(nColumna);
        pVista->setColumnWidth(nColumna, pVista->columnWidth(nColumna) + nHolgura);
    }
    pVista->setColumnHidden(Modelo::eBandeja, true);
    pVista->setEditTriggers(QAbstractItemView::AllEditTriggers);
    m_pMainLayout->addWidget(pVista, 1);

    auto *pSalir = new QPushButton(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_salir, 0), tr("Salir"));
    // In a dialog, Return would otherwise press this button and close the window while the user is
    // only finishing a cell.
    pSalir->setAutoDefault(false);
    connect(pSalir, &QPushButton::clicked, this, &QDialog::reject);
    m_pLayoutBotones = CreaLayoutBotones();
    m_pLayoutBotones->addStretch(1);
    m_pLayoutBotones->addWidget(pSalir);
    m_pMainLayout->addLayout(m_pLayoutBotones);
    resize(sizeHint().width() + 200, sizeHint().height() * 11 / 10);
}

VConfigImpresorasLogicasDlg::~VConfigImpresorasLogicasDlg() { GetGestorImpresorasLogicas()->SaveAll(); }
