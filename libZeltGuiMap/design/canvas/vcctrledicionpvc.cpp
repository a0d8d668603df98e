/*
 * Fills a frame with a preview of the object that a data view refers to. Init() replaces the
 * single child each time, choosing a table, a view of a form, a row of labels or a generic widget,
 * and the frame takes its size hint and size policy from that child.
 */
#include "vcctrledicionpvc.h"
#include "catalogue/forms/control.h"
#include "editviews/base/edicion.h"
#include "editviews/grid/vcmaprejillaedicion.h"
#include "marcadores.h"
#include "vcformulario.h"
#include <QBoxLayout>
#include <QLabel>

VCCtrlEdicionPVC::VCCtrlEdicionPVC(QWidget *pParent) : QFrame(pParent)
{
    (new QVBoxLayout(this))->setContentsMargins(0, 0, 0, 0);
}

void VCCtrlEdicionPVC::Init(VCMapObjeto const *pControl)
{
    // The member becomes null before the child is deleted, so sizeHint() can't reach a widget that
    // is being destroyed.
    delete std::exchange(m_pMostrado, nullptr);
    if (!pControl)
        return;
    VCMapObjeto *pObjeto = GetMapObjetoPVCFinalControl(pControl);
    // A view of the object that contains this control would contain itself. Longer loops are found
    // by VCFormulario.
    if (!pObjeto || pObjeto == pControl->GetObjetoPadre())
        m_pMostrado = new VCCtrlEdicionGenerico(pControl, this);
    else if (pObjeto->GetTipo() == EMITipoMapObjeto::Rejilla)
        m_pMostrado = CreaRejilla(pObjeto);
    else if (pObjeto->GetTipo() == EMITipoMapObjeto::Formulario)
        m_pMostrado = VCFormulario::CreaVista(pObjeto, this);
    else
        m_pMostrado = CreaRotulo(pControl, pObjeto);
    setSizePolicy(m_pMostrado->sizePolicy());
    layout()->addWidget(m_pMostrado);
}

QWidget *VCCtrlEdicionPVC::CreaRejilla(VCMapObjeto const *pRejilla)
{
    auto *pTabla = new VCMapRejillaTableView(this);
    auto *pModelo = new VCMapRejillaEdicionModel(pTabla);
    pModelo->SetFilaAnchoColumnas(-1);
    pModelo->SetMapRejilla(pRejilla);
    pTabla->setModel(pModelo);
    pTabla->Init(pRejilla);
    pTabla->RedimensionaColumnas(true);
    // The grid can be deleted while the table is still shown, so both view and model let go of it.
    // The connection ends with the table, which is its context.
    connect(pRejilla, &QObject::destroyed, pTabla, [pTabla, pModelo] {
        pTabla->Init(nullptr);
        pModelo->SetMapRejilla(nullptr);
    });
    return pTabla;
}

QWidget *VCCtrlEdicionPVC::CreaRotulo(VCMapObjeto const *pControl, VCMapObjeto const *pObjeto)
{
    auto *pRotulo = new QFrame(this);
    pRotulo->setFrameShape(QFrame::StyledPanel);
    pRotulo->setSizePolicy(QSizePolicy::Expanding, QSizePolicy::Expanding);
    auto *pFila = new QHBoxLayout(pRotulo);
    pFila->setContentsMargins(0, 0, 0, 0);
    pFila->setAlignment(Qt::AlignCenter);
    pFila->setSpacing(4);
    // The labels get their parent from the layout, which already belongs to pRotulo.
    const auto pon = [pFila](QIcon const &icono, QString const &szTexto) {
        auto *pIcono = new QLabel;
        pIcono->setPixmap(icono.pixmap(16));
        pFila->addWidget(pIcono);
        pFila->addWidget(new QLabel(szTexto));
    };
    QString szIcono;
    GetMimeSourceIcosTipoControl(EMITipoControl::VistaDeDatos, szIcono);
    // Together both calls give one row: icon, "A (", icon, "B )".
    pon(QIcon(szIcono), pControl->GetIdentificador().GetTexto() + QLatin1String(" ("));
    pon(GetIconoTipo(pObjeto->GetTipo()), pObjeto->GetIdentificador().GetTexto() + QLatin1String(" )"));
    return pRotulo;
}
