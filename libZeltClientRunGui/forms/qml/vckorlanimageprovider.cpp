/*
 * Supplies pictures to QML pages by an ID whose parts are separated by slashes. The first part
 * selects the source: "D" a drawing and "I" an item of a static table, both from the catalogue, or
 * "C" a field of a record, which is loaded through the session's data. What can't be found gives a
 * null image.
 */
#include "vckorlanimageprovider.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcaja.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "catalogue/graphics/dibujo.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcimagen.h"
#include "protocol/llamadaremota.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "session/vcgestorsucursalesrun.h"
#include <QScopedValueRollback>

static QImage ImagenDeFicha(QString const &szCaja, VCIdentificadorPrimario const &idTabla, QString const &szReferencia)
{
    // No messages: pages request pictures while they scroll, and each picture would report a lost server.
    const QScopedValueRollback<bool> silencio(VCLlamadaRemota::EnSilencio(), true);
    // szCaja may be an alias or an ID: if no box has this alias, the text itself is used as the
    // ID.
    VCMapCaja const *pCaja = GetEstibador()->GetCajaByAlias(szCaja);
    VCMainSucursalRun *pRaiz = GetGestorSucursalesRun()->m_pRaiz;
    VCMainSucursalRunData *pDatos = pRaiz ? pRaiz->GetSucursalDatos(pCaja ? pCaja->m_szID : szCaja) : nullptr;
    VCBuffer contenido;
    // The order matters: the field has to be loaded before its content is taken from the cache,
    // and a null pDatos ends the test first.
    if (!pDatos || !pDatos->LoadCampoObjeto(idTabla, szReferencia)
        || !pDatos->GetCacheRegistros(idTabla)->GetContenido(szReferencia, contenido))
        return QImage();
    VCCampoObjeto campo;
    campo.SetContenido(contenido);
    return campo.GetImage();
}

QImage VCKorlanImageProvider::requestImage(QString const &szID, QSize *, QSize const &)
{
    const QStringList partes = szID.split(QLatin1Char('/'));
    VCImagen const *pImagen = nullptr;
    // The number of parts is tested before they are used. "C/a/b" has three parts where four are
    // needed, so it matches no branch and gives a null image.
    if (partes.size() >= 3 && partes[0] == QLatin1String("D")) {
        pImagen = GetImagenDibujo(GetEstibador()->GetObjeto(EMITipoMapObjeto::Dibujo, partes[1], partes[2]));
    } else if (partes.size() >= 4 && partes[0] == QLatin1String("I")) {
        if (VCMapObjeto const *pTabla = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, partes[1], partes[2]))
            pImagen = GetImagenItemTablaEstatica(pTabla, VCIdentificadorPrimario(partes[3]));
    } else if (partes.size() >= 4 && partes[0] == QLatin1String("C")) {
        return ImagenDeFicha(partes[1], VCIdentificadorPrimario(partes[2]), partes[3]);
    }
    return pImagen ? pImagen->GetImage() : QImage();
}
