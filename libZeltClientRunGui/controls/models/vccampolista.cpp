/*
 * Resolves a field path once, in the constructor, and then reads that field for the current record
 * of a list. The getters follow the stored pointers to the record that has the field, load a text
 * or picture kept outside it if need be, and format the result. If the row is 0 or more, data that
 * the caches lack is queued for the list's reader and the caller gets a placeholder; a negative
 * row reads it at once. The map objects aren't owned, so they must outlive the VCCampoLista.
 */
#include "vccampolista.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/dictionary/tablaestatica.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcimagen.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlistaclient.h"
#include "records/vcregistro.h"
#include "records/vcclientficha.h"
#include "records/vcmainsucursalrundata.h"
#include <QCoreApplication>
#include <QIcon>

static QString Puntos() { return QCoreApplication::translate("VCListProModel", "..."); }

VCCampoLista::VCCampoLista(VCMapObjeto const *pTabla, QString const &szRuta)
{
    int nColumna = 0;
    QList<VCMapObjeto *> campos;
    m_pCampo = szRuta.isEmpty() ? nullptr : RecorreRutaCampo(pTabla, szRuta, nColumna, &campos);
    if (!m_pCampo)
        return;
    // Keeps only the steps to other records. The final field may be in the list too, but following
    // it would leave the record that has the value.
    for (VCMapObjeto const *pCampo : qAsConst(campos)) {
        if (pCampo != m_pCampo)
            m_punteros.append(pCampo->GetIdentificador());
    }
    m_nCampo = m_pCampo->GetObjetoPadre()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, m_pCampo->GetIdentificador());
    // A column other than 0 means that the path ends in a static table. The field then holds the
    // identifier of an item, and the text or icon comes from that table.
    if (nColumna)
        m_pEstatica = GetEstibador()->GetObjeto(EMITipoMapObjeto::TablaEstatica, GetIDTablaEstaticaEnlazada(m_pCampo));
    // Binary objects don't count as objects here, so GetTexto() reads them like plain fields and
    // never loads their content.
    m_bObjeto = !nColumna && GetTipoCampo(m_pCampo) == EMITipoCampo::Objeto && GetTipoCampoObjeto(m_pCampo) != EMITipoCampoObjeto::Binario;
    m_bDibujo = nColumna == 2 || (m_bObjeto && GetTipoCampoObjeto(m_pCampo) == EMITipoCampoObjeto::Dibujo);
}

QString VCCampoLista::RutaDelNombre(VCMapObjeto const *pCampo)
{
    using P = EMITipoCampoPuntero;
    const P eEnlace = GetTipoCampoPuntero(pCampo);
    const QString szPuntero = pCampo->GetIdentificador().GetTexto() + QLatin1Char('.');
    if (eEnlace == P::Estatica)
        return szPuntero + QLatin1String("NAME");
    // Fields without a link and extension masters get no table, and so an empty path.
    VCMapObjeto const *pTabla = eEnlace == P::Ninguno || eEnlace == P::MaestroExtension ? nullptr : GetMapTablaEnlazada(pCampo);
    VCMapObjeto const *pNombre = pTabla ? GetCampoNombre(pTabla) : nullptr;
    // Without a name field, the code field stands in, then the first field of the table. Maestro
    // pointers don't fall back: their path stays empty.
    if (pTabla && !pNombre && eEnlace != P::Maestro)
        pNombre = GetCampoCodigo(pTabla) ? GetCampoCodigo(pTabla) : pTabla->GetSublista(EMITipoMapObjeto::Campo)->value(0);
    return pNombre ? szPuntero + pNombre->GetIdentificador().GetTexto() : QString();
}

QIcon VCCampoLista::IconoDibujo()
{
    QString szIcono;
    VCMapObjeto::GetMapInfoMimeSourceIcos(EMITipoMapObjeto::Dibujo, szIcono, 0);
    return QIcon(szIcono);
}

VCClientFicha *VCCampoLista::Llega(VCProcesadorListaClient &lista, VCClientFicha *pFicha, int nFila, int nColumna, bool &bPendiente) const
{
    bPendiente = false;
    for (VCIdentificadorPrimario const &id : m_punteros) {
        if (nFila < 0) {
            pFicha = static_cast<VCClientFicha *>(pFicha->TicarMaestro(id));
            if (!pFicha)
                return nullptr;
            continue;
        }
        QByteArray clave;
        bool bHallada = false;
        // There are three outcomes: a record that was found, a record that must still be read with
        // the key in clave, or null.
        auto *pMaestro = static_cast<VCClientFicha *>(pFicha->TicarMaestroFromCache(id, clave, bHallada));
        if (pMaestro && !bHallada) {
            VCMapObjeto const *pCampo = GetCampoByIDPrimario(pFicha->GetMapTabla(), id);
            const EMITipoCampoPuntero eEnlace = GetTipoCampoPuntero(pCampo);
            // Indirect pointers find their record through an index, so the reader needs the
            // identifier of that index as well as the key.
            if (eEnlace == EMITipoCampoPuntero::IndirectoReal || eEnlace == EMITipoCampoPuntero::IndirectoVirtual)
                bPendiente = lista.AddColaThreadLectorFichasVarias(pMaestro, GetIDIndicePunteroIndirectoCampo(pCampo), clave, nFila, nColumna);
            else
                bPendiente = lista.AddColaThreadLectorFichasMaestras(pMaestro, clave, nFila, nColumna);
            // The walk can't go on, as the pointers in this master aren't known yet. The next
            // painting starts again from the first pointer: if two masters on the path are
            // missing, the value may appear only at the third painting.
            return nullptr;
        }
        // Without a record from the cache lookup, TicarMaestro() decides. If it returns null too,
        // bPendiente is still false, so GetTexto() shows an empty cell instead of dots.
        pFicha = pMaestro ? pMaestro : static_cast<VCClientFicha *>(pFicha->TicarMaestro(id));
        if (!pFicha)
            return nullptr;
    }
    return pFicha;
}

bool VCCampoLista::CargaObjeto(VCClientFicha &ficha, VCProcesadorListaClient &lista, int nFila, int nColumna) const
{
    if (nFila < 0) {
        if (!ficha.m_pRegistro->GetCampoObjeto(m_pCampo->GetIdentificador()))
            ficha.LoadCampoObjeto(m_pCampo->GetIdentificador());
        return true;
    }
    QString szReferencia;
    if (ficha.GetSucursal()->LoadCampoObjetoFromCache(ficha.m_pRegistro, m_pCampo->GetIdentificador(), szReferencia))
        return true;
    if (szReferencia.isEmpty())
        return true;                                      // there is nothing to read
    // Only a request that the reader accepts counts as pending. If it refuses, the callers go on
    // with what the record has, as they would otherwise show dots for a reading that never comes.
    return !lista.AddColaThreadLectorObjetos(&ficha, szReferencia, nFila, nColumna);
}

VCIdentificadorPrimario VCCampoLista::GetItem(VCClientFicha &ficha) const
{
    QString szItem;
    ficha.m_pRegistro->GetCampo(m_nCampo, szItem);
    return VCIdentificadorPrimario(szItem);
}

QString VCCampoLista::GetTexto(VCProcesadorListaClient &lista, int nFila, int nColumna) const
{
    if (!m_pCampo || m_bDibujo)
        return QString();
    bool bPendiente;
    VCClientFicha *pFicha = Llega(lista, lista.GetClientFicha(), nFila, nColumna, bPendiente);
    if (!pFicha)
        return bPendiente ? Puntos() : QString();
    // Must come before the plain field, whose value here is only the item's identifier.
    if (m_pEstatica)
        return GetNombreItemTablaEstatica(m_pEstatica, GetItem(*pFicha));
    QString szTexto;
    if (!m_bObjeto) {
        pFicha->GetCampo(m_nCampo, szTexto);
        return szTexto;
    }
    if (!CargaObjeto(*pFicha, lista, nFila, nColumna))
        return Puntos();
    if (VCCampoObjeto const *pObjeto = pFicha->m_pRegistro->GetCampoObjeto(m_pCampo->GetIdentificador()))
        pObjeto->GetTexto(szTexto);
    // Rich text may be a little longer before it is cut, but both kinds are cut to 100 characters.
    // So a rich text of 150 characters is shown whole, and one of 151 as 100 characters and dots.
    const int nMaximo = GetTipoCampoObjeto(m_pCampo) == EMITipoCampoObjeto::TextoEnriquecido ? 150 : 100;
    return szTexto.size() > nMaximo ? szTexto.left(100) + Puntos() : szTexto;
}

QImage VCCampoLista::GetImagen(VCProcesadorListaClient &lista, int nFila, int nColumna) const
{
    bool bPendiente;
    // Fields without a picture stop here, before the walk could queue any reading.
    VCClientFicha *pFicha = m_bDibujo ? Llega(lista, lista.GetClientFicha(), nFila, nColumna, bPendiente) : nullptr;
    if (!pFicha)
        return QImage();
    if (m_pEstatica) {
        VCImagen const *pImagen = GetImagenItemTablaEstatica(m_pEstatica, GetItem(*pFicha));
        return pImagen ? pImagen->GetImage() : QImage();
    }
    if (!CargaObjeto(*pFicha, lista, nFila, nColumna))
        return QImage();
    VCCampoObjeto const *pObjeto = pFicha->m_pRegistro->GetCampoObjeto(m_pCampo->GetIdentificador());
    return pObjeto ? pObjeto->GetImage() : QImage();
}
