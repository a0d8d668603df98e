/*
 * Reads records and the contents of their object fields. A table kept in memory answers by itself;
 * for other tables the data come from the table's cache or from the server through a VCLlamadaRun.
 * What the server sends goes into the cache, and a record found to be missing is noted there too,
 * so that a later read can do without a call. LeerRegistroPara() and the search by key ask
 * ValenCaches() before they use the cache, whereas contents are looked up by reference without
 * that question. MultiLeerRegistros() and the loads by reference serve to fill the cache for later
 * reads.
 */
#include "catalogue/dictionary/tabla.h"
#include "memory/vcruntablamemclient.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcbuffer.h"
#include "records/vckeyarray.h"
#include "session/operacionesrun.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "vcmainsucursalrundata.h"

// Looks at the residence in the record's own table map. True does not promise that
// GetTablaEnMemoria() finds the table, so callers test that pointer as well.
static bool EnMemoria(VCRegistro const *pRegistro)
{
    return GetResidenciaTabla(pRegistro->GetMapTabla()) == EMIResidenciaTabla::Memoria;
}

VCResultado VCMainSucursalRunData::Falla(VCRegistro *pRegistro, VCResultado const &fallo) const
{
    // The code stays in the record too, for callers that look only at the record. A successful
    // read does not come through here, so it does not reset m_nError by this path.
    pRegistro->m_nError = fallo.GetCodigo();
    return fallo;
}

// --- Records -----------------------------------------------------------------------------------------------------------

bool VCMainSucursalRunData::LeerRegistroFromCache(VCRegistro *pRegistro)
{
    if (EnMemoria(pRegistro))
        return LeerRegistro(pRegistro);
    // Neither ValenCaches() nor the server is asked, so the record can be out of date. False means
    // that the cache has no copy, not that the record doesn't exist.
    return GetCacheRegistros(pRegistro->GetMapTabla()->GetIdentificador())->GetRegistro(pRegistro->m_nDir, *pRegistro);
}

// The caller sets m_nDir to the wanted record. With EPara::Escribir, ValenCaches() returns false,
// so a record to be written is read from the server even if the cache has it.
VCResultado VCMainSucursalRunData::LeerRegistroPara(EPara ePara, VCRegistro *pRegistro)
{
    Id const &idTabla = pRegistro->GetMapTabla()->GetIdentificador();
    if (EnMemoria(pRegistro)) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        return pEnMemoria ? pEnMemoria->LeerRegistro(pRegistro) : Falla(pRegistro, eTablaDesconocida);
    }
    const unsigned int nDir = pRegistro->m_nDir;         // a failed read sets it to 0
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    if (ValenCaches(ePara)) {
        if (pCache->GetRegistro(nDir, *pRegistro))
            return eBien;
        // An earlier read has found this number to be missing, which saves a call that would fail
        // again.
        if (pCache->EsRegistroLibre(nDir))
            return Falla(pRegistro, eFichaNoExiste);
    }

    VCCacheRegistrosTabla::Lectura lectura(pCache);
    VCLlamadaRun llamada(*this, eOpLeerRegistro);
    llamada.Tabla(idTabla);
    const bool bLeido = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(nDir); },
                                        [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); });
    // The reply must carry the number that was asked for. If 12 was requested and the record
    // arrives with 0 or 13, it is not archived and the read ends with eRespuestaIncorrecta.
    if (bLeido && pRegistro->m_nDir == nDir) {
        pRegistro->IgualaBuffers();
        lectura.Archiva(*pRegistro);
        return eBien;
    }
    // The reply may already have written into the record; the caller must not find those data
    // beside an error.
    pRegistro->Init(true);
    if (llamada.GetResultado().GetClase() == VCResultado::NoHay)             // a lost connection or session says nothing about the record
        lectura.ArchivaLibre(nDir);
    return Falla(pRegistro, bLeido ? VCResultado(eRespuestaIncorrecta) : llamada.GetResultado());
}

// Reads the records of a reply into the cache. Each record follows a 1; a 0 ends the list.
static void LeeRegistros(VCKrtlBlockingSocket &socket, VCRegistro &registro, VCCacheRegistrosTabla::Lectura &lectura, VCTabladir *pNumeros)
{
    for (char cSigue = 0; socket.ReadResponse(&cSigue, 1, 60), cSigue != 0;) {
        // One record object takes each reply in turn, so it must be archived and its number noted
        // before the next turn overwrites it. Afterwards it holds the last record of the list.
        socket.ReadResponse(registro);
        registro.IgualaBuffers();
        lectura.Archiva(registro);
        pNumeros->Add(registro.m_nDir);
    }
}

// The record only names the table and serves as a buffer; the result is in the cache. All the
// given numbers are requested, even those already cached.
VCResultado VCMainSucursalRunData::MultiLeerRegistros(VCRegistro *pRegistro, VCTabladir const *pNumeros)
{
    if (EnMemoria(pRegistro))
        return eBien;
    Id const &idTabla = pRegistro->GetMapTabla()->GetIdentificador();
    VCCacheRegistrosTabla::Lectura lectura(GetCacheRegistros(idTabla));
    VCLlamadaRun llamada(*this, eOpMultiLeerRegistros);
    llamada.Tabla(idTabla);
    VCTabladir recibidos;
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(*pNumeros); },
                         [&](VCKrtlBlockingSocket &s) { LeeRegistros(s, *pRegistro, lectura, &recibidos); }))
        return Falla(pRegistro, llamada.GetResultado());
    // The server leaves out deleted records. Marks them as missing; otherwise lists would wait for them forever.
    const QSet<unsigned int> existentes(recibidos.begin(), recibidos.end());
    // If 4, 7 and 9 were requested and 4 and 9 arrived, 7 is marked as free. This happens only
    // after a complete reply: a failed call has returned above, because it proves nothing about
    // the absent numbers.
    for (const unsigned int nDir : *pNumeros) {
        if (!existentes.contains(nDir))
            lectura.ArchivaLibre(nDir);
    }
    return eBien;
}

// The numbers found in the cache come first in tabladir and those from the server follow, so their
// order need not be that of the keys.
VCResultado VCMainSucursalRunData::BusKeyMultiLeerRegistros(VCRegistro *pRegistro, Id const &idIndice, VCKeyArray const &claves,
                                                     VCTabladir &tabladir, VCKeyArray &noHalladas)
{
    tabladir.LiberarAllBloques();
    VCMapObjeto const *pTabla = pRegistro->GetMapTabla();
    Id const &idTabla = pTabla->GetIdentificador();
    if (EnMemoria(pRegistro)) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        return pEnMemoria ? pEnMemoria->BusKeyMultiLeerRegistros(pRegistro, idIndice, claves, tabladir, noHalladas) : VCResultado(eTablaDesconocida);
    }
    if (!pTabla->GetObjeto(EMITipoMapObjeto::Indice, idIndice))
        return Falla(pRegistro, eIndiceDesconocido);
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    // Asked once for the whole list, since it may itself call the server. If the answer is false,
    // all keys are sent.
    const bool bValen = ValenCaches(EPara::Decidir);
    VCKeyArray pedidas(claves.GetKeylen());
    for (int i = 0; i < claves.GetCuenta(); i++) {
        // A 0 means that the cache knows no record for this key, so the key joins those for the
        // server.
        if (const unsigned int nDir = bValen ? pCache->GetDir(idIndice, claves.GetClave(i)) : 0)
            tabladir.Add(nDir);
        else
            pedidas.Add(claves.GetClave(i));
    }
    // With every key answered by the cache, noHalladas stays as the caller passed it.
    if (pedidas.GetCuenta() == 0)
        return eBien;

    // The reading function can run again after a broken attempt. With 3 numbers from the cache and
    // 5 read before the break, tabladir has 8; the next attempt cuts it back to these 3 and starts
    // its list anew.
    const unsigned int nDeCache = tabladir.GetCuenta();
    VCCacheRegistrosTabla::Lectura lectura(pCache);
    VCLlamadaRun llamada(*this, eOpBusKeyMultiLeerRegistros);
    llamada.Tabla(idTabla);
    llamada.Param(idIndice.GetTexto());
    const VCResultado resultado = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(pedidas); },
                                                  [&](VCKrtlBlockingSocket &s) {
                                                      tabladir.Recortar(0, nDeCache);            // drops records of a failed attempt
                                                      LeeRegistros(s, *pRegistro, lectura, &tabladir);
                                                      s.ReadResponse(noHalladas);
                                                  });
    return resultado ? resultado : Falla(pRegistro, resultado);
}

// --- Contents of object fields -----------------------------------------------------------------------------------------

// Returns the reference to the field's content that the record contains. Empty if there is no content or no such field.
static QString GetReferencia(VCRegistro const &registro, VCIdentificadorPrimario const &idCampo)
{
    const int nCampo = registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, idCampo);
    QString szReferencia;
    if (nCampo >= 0 && !registro.IsEmpty(nCampo))
        registro.GetCampo(nCampo, szReferencia);
    return szReferencia;
}

// Sets only the content of an object field. The field keeps its type and its changed flag.
static void PonContenido(VCRegistro &registro, VCIdentificadorPrimario const &idCampo, VCBuffer const &contenido)
{
    VCCampoObjeto *pCampo = registro.GetCampoObjeto(idCampo);
    if (!pCampo)
        pCampo = registro.NewCampoObjeto(idCampo);
    if (!pCampo)
        return;
    // Filling in loaded content is not an edit. The flag is taken before SetContenido() and put
    // back after it, so an edited field stays marked and an untouched one stays unmarked.
    const bool bCambiado = pCampo->HaCambiado();
    pCampo->SetContenido(contenido);
    pCampo->SetCambiado(bCambiado);
}

// When it returns false, szReferencia tells the two cases apart for a table outside memory: empty
// means that there is nothing to load, otherwise the content exists but is not cached, and the
// reference can be used to request it.
bool VCMainSucursalRunData::LoadCampoObjetoFromCache(VCRegistro *pRegistro, Id const &idCampo, QString &szReferencia)
{
    szReferencia = GetReferencia(*pRegistro, idCampo);
    if (szReferencia.isEmpty())
        return false;
    if (EnMemoria(pRegistro))
        return LoadCampoObjeto(pRegistro, idCampo);
    VCBuffer contenido;
    if (!GetCacheRegistros(pRegistro->GetMapTabla()->GetIdentificador())->GetContenido(szReferencia, contenido))
        return false;
    PonContenido(*pRegistro, idCampo, contenido);
    return true;
}

VCResultado VCMainSucursalRunData::LoadCampoObjeto(VCRegistro *pRegistro, Id const &idCampo)
{
    Id const &idTabla = pRegistro->GetMapTabla()->GetIdentificador();
    const QString szReferencia = GetReferencia(*pRegistro, idCampo);
    // Returned without Falla(), so a field with no content leaves the record's m_nError as it was.
    if (szReferencia.isEmpty())
        return eElementoNoExiste;
    if (EnMemoria(pRegistro)) {
        VCRunTablaMemClient *pEnMemoria = GetTablaEnMemoria(idTabla);
        return pEnMemoria ? pEnMemoria->LoadCampoObjeto(pRegistro, idCampo) : Falla(pRegistro, eTablaDesconocida);
    }
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    VCBuffer contenido;
    if (!pCache->GetContenido(szReferencia, contenido)) {
        VCLlamadaRun llamada(*this, eOpLoadCampoObjeto);
        llamada.Tabla(idTabla);
        llamada.Param(szReferencia);
        // The reference travels as a parameter, so there is no sending function. From here on,
        // contenido is filled just as if the cache had supplied it.
        if (!llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(contenido); }))
            return Falla(pRegistro, llamada.GetResultado());
        VCCampoObjeto campo;
        campo.SetContenido(contenido);
        pCache->AddCampoObjeto(szReferencia, campo);
    }
    PonContenido(*pRegistro, idCampo, contenido);
    return eBien;
}

static void ArchivaContenido(VCKrtlBlockingSocket &socket, VCCacheRegistrosTabla &cache, QString const &szReferencia)
{
    VCBuffer contenido;
    socket.ReadResponse(contenido);
    auto pCampo = std::make_unique<VCCampoObjeto>();
    pCampo->SetContenido(contenido);
    // The cache becomes the owner of the field. Until the release, the unique_ptr frees it if
    // filling it throws.
    cache.InsertNewCampoObjeto(szReferencia, pCampo.release());
}

// Brings the content into the cache without touching a record. For a table in memory it returns
// true at once, as nothing has to be fetched.
bool VCMainSucursalRunData::LoadCampoObjeto(Id const &idTabla, QString const &szReferencia)
{
    if (szReferencia.isEmpty())
        return false;
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    if (!pCache)
        return false;
    if (EsTablaEnMemoria(idTabla) || pCache->HayCampoObjeto(szReferencia))
        return true;
    VCLlamadaRun llamada(*this, eOpLoadCampoObjetoCache);
    llamada.Tabla(idTabla);
    llamada.Param(szReferencia);
    return llamada.Ejecuta({}, [&](VCKrtlBlockingSocket &s) { ArchivaContenido(s, *pCache, szReferencia); });
}

bool VCMainSucursalRunData::LoadMultiCampoObjeto(Id const &idTabla, QStringList const &referencias)
{
    VCCacheRegistrosTabla *pCache = GetCacheRegistros(idTabla);
    if (!pCache)
        return false;
    if (EsTablaEnMemoria(idTabla))
        return true;
    QStringList pedidas;
    for (QString const &szReferencia : referencias) {
        if (!pCache->HayCampoObjeto(szReferencia))
            pedidas.append(szReferencia);
    }
    if (pedidas.isEmpty())
        return true;
    VCLlamadaRun llamada(*this, eOpLoadMultiCampoObjeto);
    llamada.Tabla(idTabla);
    return llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(pedidas); },
                           [&](VCKrtlBlockingSocket &s) {
                               // Each content arrives with its own reference, so the order of the
                               // reply doesn't matter. True means that the reply was read to its
                               // end, not that each requested reference was in it.
                               for (char cSigue = 0; s.ReadResponse(&cSigue, 1, 60), cSigue == 1;) {
                                   QString szReferencia;
                                   s.ReadResponse(szReferencia);
                                   ArchivaContenido(s, *pCache, szReferencia);
                               }
                           });
}
