/*
 * Lets the user choose replacements for identifiers that pasted objects refer to. ResolverIds()
 * first looks up a namesake of each one in the destination's box and in the boxes it inherits
 * from, and writes what it finds into the map of replacements as suggestions. Then it opens a
 * modal dialog whose tree edits that same map through VCResolucionIdsModel, so suggestions and
 * choices end up in one place.
 */
#include "vcmimedatamap.h"
#include "boxes/vcmapcaja.h"
#include "editviews/base/edicion.h"
#include "shell/itemviews/vctreeview.h"
#include "shell/widgets/vclabeltexticon.h"
#include "shell/windows/vcdialog.h"
#include "shell/windows/vcmainwindow.h"
#include "vcresolucionidsmodel.h"
#include <QStyle>
#include <QVBoxLayout>

namespace {
class DlgResolverIds : public VCDialog
{
public:
    DlgResolverIds(VCMimeDataMap::Usuarios const *pUsuarios, VCMimeDataMap::Sustituciones *pSustituciones, VCContenedorMapObjetos *pEn)
        : VCDialog(VCMimeDataMap::tr("Resolución de identificadores"), GetMainWindow(), QStringLiteral("DlgResolverIds"))
    {
        const auto medida = [this](QStyle::PixelMetric eMedida) { return style()->pixelMetric(eMedida); };
        auto *pAviso = new VCLabelTextIcon;
        pAviso->setIcono(style()->standardIcon(QStyle::SP_MessageBoxQuestion).pixmap(medida(QStyle::PM_LargeIconSize)));
        pAviso->setTexto(VCMimeDataMap::tr("Los objetos pegados tienen referencias sin resolver.\n"
                                           "Si lo desea, puede elegir los objetos que las sustituyen."));
        pAviso->setContentsMargins(medida(QStyle::PM_LayoutLeftMargin), medida(QStyle::PM_LayoutTopMargin),
                                   medida(QStyle::PM_LayoutRightMargin), medida(QStyle::PM_LayoutBottomMargin));
        auto *pModel = new VCResolucionIdsModel(this);
        pModel->Init(pUsuarios, pSustituciones, pEn);
        auto *pArbol = new VCTreeView;
        pArbol->setModel(pModel);
        // A view doesn't take ownership of its delegate, so the tree is also made its parent to
        // have it deleted.
        pArbol->setItemDelegate(new VCResolucionIdsDelegate(pArbol));
        pArbol->setEditTriggers(QAbstractItemView::AllEditTriggers);
        AseguraMainLayout();
        m_pMainLayout->addWidget(pAviso);
        m_pMainLayout->addWidget(pArbol, 1);
        AddBotonesAceptarCancelar();
        resize(640, 400);
        // Comes after the default size so that loaded settings win. The column is set last because
        // it takes half of the width that is then in force.
        LoadSettings();
        pArbol->setColumnWidth(0, width() / 2);
    }
};

// Returns the first object with that kind and identifier in any of the boxes, or null.
VCMapObjeto const *BuscaHomonimo(VCIdentificadorTotal const &buscado, QList<VCMapCaja const *> const &cajas)
{
    QString szCaja;
    VCIdentificadorPrimario id;
    // The box part is split off and ignored: a namesake matches by kind and primary identifier
    // alone.
    buscado.Partir(szCaja, id);
    for (VCMapCaja const *pCaja : cajas) {
        if (VCMapObjeto const *pObjeto = pCaja->GetObjeto(buscado.GetTipo(), id))
            return pObjeto;
    }
    return nullptr;
}
}

bool VCMimeDataMap::ResolverIds(Usuarios const *pUsuarios, Sustituciones *pSustituciones, VCContenedorMapObjetos *pContenedor)
{
    QList<VCMapCaja const *> cajas;
    // The destination's own box goes first, so its objects win over inherited ones. Without a box
    // the list stays empty and nothing is suggested.
    if (VCMapCaja const *pCaja = GetCajaDe(pContenedor)) {
        cajas.append(pCaja);
        pCaja->GetAllCajasHeredadas(cajas);
    }
    for (auto it = pUsuarios->keyBegin(); it != pUsuarios->keyEnd(); ++it) {
        if (VCMapObjeto const *pHomonimo = BuscaHomonimo(*it, cajas))
            pSustituciones->insert(*it, pHomonimo->GetFullID());
    }
    // The map keeps the suggestions after a cancel, too, so a caller has to go by the result and
    // not by the contents of the map.
    return DlgResolverIds(pUsuarios, pSustituciones, pContenedor).exec() == QDialog::Accepted;
}
