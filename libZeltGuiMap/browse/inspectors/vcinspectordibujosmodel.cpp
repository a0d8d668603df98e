/*
 * Lists the pictures of a box and draws their thumbnails. SetCaja() collects the pictures and
 * rebuilds the flat list through Rehaz(); data() then reads each picture anew from its object, so
 * a changed image shows at the next paint without a rebuild.
 */
#include "vcinspectordibujosmodel.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/graphics/dibujo.h"
#include <QPainter>
#include <QPixmapCache>

// Returns the picture centred on white, and reduced if it is too large. Cached, because views ask for it at every paint.
static QPixmap GetMiniaturaDibujo(QImage const &imagen)
{
    const QSize size(VCInspectorDibujosModel::LadoMiniatura, VCInspectorDibujosModel::LadoMiniatura);
    // cacheKey() changes when the image is modified, so an old thumbnail isn't found for new
    // content.
    const QString szClave = QStringLiteral("miniatura_%1").arg(imagen.cacheKey());
    QPixmap miniatura;
    if (QPixmapCache::find(szClave, &miniatura))
        return miniatura;
    if (imagen.size() == size) {
        miniatura = QPixmap::fromImage(imagen);
    } else {
        // Small images aren't enlarged: one of 32x32 is drawn at (48, 48). One of 300x200 is
        // reduced to 128x85 and drawn at (0, 21).
        const bool bCabe = imagen.width() <= size.width() && imagen.height() <= size.height();
        const QImage reducida = bCabe ? imagen : imagen.scaled(size, Qt::KeepAspectRatio, Qt::SmoothTransformation);
        miniatura = QPixmap(size);
        miniatura.fill(Qt::white);
        // The temporary painter ends with this statement, before the pixmap is cached and
        // returned.
        QPainter(&miniatura).drawImage((size.width() - reducida.width()) / 2, (size.height() - reducida.height()) / 2, reducida);
    }
    QPixmapCache::insert(szClave, miniatura);
    return miniatura;
}

VCInspectorDibujosModel::VCInspectorDibujosModel(VCMapCaja *pCaja, bool bConHerencia, QObject *pParent)
    : VCHallazgosModel(pParent), m_bConHerencia(bConHerencia)
{
    headerLabels = QStringList {QStringLiteral("ID")};
    SetCaja(pCaja);
}

void VCInspectorDibujosModel::SetCaja(VCMapCaja *pCaja)
{
    // Stays empty for a null box, which clears the list.
    QList<VCMapObjeto const *> dibujos;
    if (pCaja && m_bConHerencia)
        pCaja->GetAllObjetos(EMITipoMapObjeto::Dibujo, dibujos);
    else if (pCaja)
        pCaja->GetObjetos(EMITipoMapObjeto::Dibujo, dibujos);
    Rehaz([&] {
        for (VCMapObjeto const *pDibujo : qAsConst(dibujos))
            Cuelga(root, 0, pDibujo);
    });
}

QVariant VCInspectorDibujosModel::data(QModelIndex const &index, int nRole) const
{
    VCMapObjeto const *pDibujo = GetObjetoAt(index);
    if (!pDibujo)
        return QVariant();
    if (nRole == Qt::DisplayRole)
        return m_bConHerencia ? pDibujo->GetFullID().ObtenerIDLegible() : pDibujo->GetIdentificador().GetTexto();
    VCImagen const *pImagen = GetImagenDibujo(pDibujo);
    // A null image gets no icon, but its row and tooltip remain.
    if (nRole == Qt::DecorationRole && !pImagen->isNull())
        return GetMiniaturaDibujo(pImagen->GetImage());
    if (nRole != Qt::ToolTipRole)
        return QVariant();
    // Without a known format, the tooltip has only the line with the size.
    const QString szFormato = pImagen->getFormato() == VCImagen::SinFormato
        ? QString() : VCImagen::getNombreFormato(pImagen->getFormato());
    return tr("Tamaño: %1x%2").arg(pImagen->width()).arg(pImagen->height())
        + (szFormato.isEmpty() ? QString() : tr("\nFormato: %1").arg(szFormato));
}
