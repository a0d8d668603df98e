// Searches by complex indexes, which only the server has. They can find records of another branch.
#include "catalogue/dictionary/indicecomplejo.h"
#include "operacionesrun.h"
#include "protocol/sockets/vckrtlblockingsocket.h"
#include "records/caches/vccacheregistrostabla.h"
#include "records/vcmainsucursalrundata.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "vcgestorsucursalesrun.h"

// --- From any branch ---------------------------------------------------------------------------------------------------

// Returns the result of busca(data branch of the index, identifier); 0 or false if this branch isn't open.
template <typename Respuesta, typename Busca>
static Respuesta EnSucursalDe(VCMainSucursalRun &sucursal, VCIdentificadorRef const &indice, Busca busca)
{
    // GetDatos fills id with the identifier that the index has in the returned branch, so it has
    // to run before busca.
    VCIdentificadorPrimario id;
    auto *pDatos = static_cast<VCMainSucursalRunData *>(sucursal.GetDatos(indice, id));
    // The conversion reduces a VCResultado to a plain bool. The caller can't tell a branch that
    // isn't open from a failed search, because both give 0 or false.
    return pDatos ? Respuesta(busca(*pDatos, id)) : Respuesta();
}

// This method and the ones below only choose the branch. datos has the type VCMainSucursalRunData,
// so the call with id reaches the method there that asks the server, and not this one again.
unsigned int VCMainSucursalRun::BusKeyIC(VCIdentificadorRef const &indice, char const *pClave)
{
    return EnSucursalDe<unsigned int>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusKeyIC(id, pClave); });
}

// pHallada may be null if the caller doesn't need the key that was found.
unsigned int VCMainSucursalRun::BusKeyCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, QByteArray *pHallada)
{
    return EnSucursalDe<unsigned int>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusKeyCualIC(nSelector, id, pClave, pHallada); });
}

bool VCMainSucursalRun::BusLeeIC(VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusLeeIC(id, pClave, pRegistro); });
}

bool VCMainSucursalRun::BusLeeCualIC(int nSelector, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusLeeCualIC(nSelector, id, pClave, pRegistro); });
}

// The lock is requested through the branch of the index, but under the caller's transaction
// number.
bool VCMainSucursalRun::BusLockLeeIC(unsigned int nTransaccion, VCIdentificadorRef const &indice, char const *pClave, VCRegistro *pRegistro)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusLockLeeIC(nTransaccion, id, pClave, pRegistro); });
}

// The error code is lost in the bool. Only a direct call to the data branch returns it.
bool VCMainSucursalRun::BusTdLimitesIC(VCIdentificadorRef const &indice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusTdLimitesIC(id, pDesde, pHasta, tabladir); });
}

bool VCMainSucursalRun::BusTdParteIC(VCIdentificadorRef const &indice, char const *pPrefijo, int nBytes, VCTabladir &tabladir)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusTdParteIC(id, pPrefijo, nBytes, tabladir); });
}

bool VCMainSucursalRun::BusTdPalabrasIC(VCIdentificadorRef const &indice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusTdPalabrasIC(id, szPalabras, bTodas, tabladir); });
}

bool VCMainSucursalRun::BusTdTrozosPalabrasIC(VCIdentificadorRef const &indice, QString const &szTrozos, VCTabladir &tabladir)
{
    return EnSucursalDe<bool>(*this, indice, [&](auto &datos, auto const &id) { return datos.BusTdTrozosPalabrasIC(id, szTrozos, tabladir); });
}

// --- One entry ---------------------------------------------------------------------------------------------------------

unsigned int VCMainSucursalRunData::BuscaNumeroIC(int nOperacion, int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada)
{
    // Common path of BusKeyIC and BusKeyCualIC. The key length comes from the index's description,
    // so an unknown index returns 0 before anything is sent.
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    if (!pIndice)
        return 0;
    unsigned int nDir = 0;
    // Received apart, so that *pHallada keeps its old contents if the call fails or no key comes
    // back.
    QByteArray hallada;
    VCLlamadaRun llamada(*this, EOperacionRun(nOperacion));
    llamada.Tabla(idIndice);
    // Only this operation has a selector in its command. BusKeyIC passes 0, which isn't sent.
    if (nOperacion == eOpBusKeyCualIC)
        llamada.Param(qint64(nSelector), 10);
    // The length comes from the index and not from the caller, who must supply a key built for
    // this index.
    const bool bLeida = llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, GetLongitudClaveIndiceComplejo(pIndice)); },
                                        [&](VCKrtlBlockingSocket &s) {
                                            // Both values are read even if pHallada is null, so
                                            // that nothing of the reply is left in the socket.
                                            s.ReadResponse(nDir);
                                            s.ReadResponse(hallada);
                                        });
    if (bLeida && pHallada && !hallada.isEmpty())
        *pHallada = hallada;
    // nDir may already be filled when a call fails halfway, so it only counts after a success.
    return bLeida ? nDir : 0;
}

unsigned int VCMainSucursalRunData::BusKeyIC(Id const &idIndice, char const *pClave)
{
    return BuscaNumeroIC(eOpBusKeyIC, 0, idIndice, pClave, nullptr);
}

unsigned int VCMainSucursalRunData::BusKeyCualIC(int nSelector, Id const &idIndice, char const *pClave, QByteArray *pHallada)
{
    return BuscaNumeroIC(eOpBusKeyCualIC, nSelector, idIndice, pClave, pHallada);
}

// Reads a record, and adds it to the cache of the record's own branch.
VCResultado VCMainSucursalRunData::LeeIC(int nOperacion, int nSelector, unsigned int nTransaccion, VCMapObjeto const *pIndice,
                                            char const *pClave, VCRegistro *pRegistro)
{
    // Index and record can belong to different branches. The command goes through this branch,
    // which has the index, while pSuya is the branch of the table that holds the record, and
    // idTabla identifies the table there.
    Id idTabla;
    auto *pSuya = static_cast<VCMainSucursalRunData *>(GetDatos(GetTablaBusquedasIndiceComplejo(pIndice), idTabla));
    // Stays empty if the record's branch isn't open or has no cache for the table. The record is
    // then read all the same, but not filed.
    std::optional<VCCacheRegistrosTabla::Lectura> lectura;
    if (VCCacheRegistrosTabla *pCache = pSuya ? pSuya->GetCacheRegistros(idTabla) : nullptr)
        lectura.emplace(pCache);
    const bool bBloquea = nOperacion == eOpBusLockLeeIC;
    VCLlamadaRun llamada(*this, EOperacionRun(nOperacion));
    // Only the locking read takes part in a transaction. The other two operations pass 0, which
    // isn't sent.
    if (bBloquea)
        llamada.Transaccion(nTransaccion);
    llamada.Tabla(pIndice->GetIdentificador());
    if (nOperacion == eOpBusLeeCualIC)
        llamada.Param(qint64(nSelector), 10);
    // The reply goes straight into *pRegistro, so a failure halfway can leave it partly filled:
    // the result decides whether it may be used.
    if (!llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { EnviaClave(s, pClave, GetLongitudClaveIndiceComplejo(pIndice)); },
                         [&](VCKrtlBlockingSocket &s) { s.ReadResponse(*pRegistro); })) {
        // This path returns before the record is filed or noted as written, so a failed read
        // leaves no trace in the cache.
        DescartaSiDeshecha(nTransaccion, llamada.GetResultado());
        return llamada.GetResultado();
    }
    // Comes before the record is filed, so that the cache receives it in this state.
    pRegistro->IgualaBuffers();
    if (lectura && bBloquea) {
        // The number of the record is known only now, because the search was by key. Example: if
        // transaction 12 locks record 340, then 12, the record's branch, its table and 340 are
        // noted. A read without a lock notes nothing.
        GetGestorSucursalesRun()->AnotaEscrita(nTransaccion, pSuya, idTabla, pRegistro->m_nDir);
        lectura->ArchivaEscrita(*pRegistro);
    } else if (lectura) {
        lectura->Archiva(*pRegistro);
    }
    return eBien;
}

// The two zeros are the selector and the transaction, which LeeIC ignores for this operation. With
// an unknown index the && stops before any call.
bool VCMainSucursalRunData::BusLeeIC(Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    return pIndice && LeeIC(eOpBusLeeIC, 0, 0, pIndice, pClave, pRegistro);
}

bool VCMainSucursalRunData::BusLeeCualIC(int nSelector, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    // An unknown index also becomes a result, so that it passes through Falla with its own code,
    // like an error from the server.
    const VCResultado resultado = pIndice ? LeeIC(eOpBusLeeCualIC, nSelector, 0, pIndice, pClave, pRegistro) : VCResultado(eIndiceDesconocido);
    // After a success the || stops and Falla isn't called. Otherwise the caller gets what Falla
    // returns.
    return resultado || Falla(pRegistro, resultado);
}

bool VCMainSucursalRunData::BusLockLeeIC(unsigned int nTransaccion, Id const &idIndice, char const *pClave, VCRegistro *pRegistro)
{
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    const VCResultado resultado = pIndice ? LeeIC(eOpBusLockLeeIC, 0, nTransaccion, pIndice, pClave, pRegistro) : VCResultado(eIndiceDesconocido);
    return resultado || Falla(pRegistro, resultado);
}

// --- Lists -------------------------------------------------------------------------------------------------------------

VCResultado VCMainSucursalRunData::BusTdLimitesIC(Id const &idIndice, char const *pDesde, char const *pHasta, VCTabladir &tabladir)
{
    // Unlike the methods of VCMainSucursalRun, the list searches here return the VCResultado
    // itself, so an unknown index can be told from a failed call.
    VCMapObjeto const *pIndice = GetMapIndiceComplejo(idIndice);
    if (!pIndice)
        return eIndiceDesconocido;
    // One length serves for both limits, so pDesde and pHasta must be keys of this same index.
    const int nKeylen = GetLongitudClaveIndiceComplejo(pIndice);
    VCLlamadaRun llamada(*this, eOpBusTdLimitesIC);
    llamada.Tabla(idIndice);
    return llamada.Ejecuta(
        [&](VCKrtlBlockingSocket &s) {
            EnviaClave(s, pDesde, nKeylen);
            s.AddToEnvio(pHasta, nKeylen);
        },
        [&](VCKrtlBlockingSocket &s) { s.ReadResponse(tabladir); });
}

// The words travel as text and not as a key of fixed length, so the index's description is needed
// only to know that the index exists.
VCResultado VCMainSucursalRunData::BusTdPalabrasIC(Id const &idIndice, QString const &szPalabras, bool bTodas, VCTabladir &tabladir)
{
    VCLlamadaRun llamada(*this, eOpBusTdPalabrasIC);
    llamada.Tabla(idIndice);
    llamada.Param(bTodas);
    // With an unknown index the prepared call is dropped without being run, and tabladir isn't
    // touched.
    return GetMapIndiceComplejo(idIndice)
        ? llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(szPalabras); }, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(tabladir); })
        : VCResultado(eIndiceDesconocido);
}

// Works like BusTdPalabrasIC, but without a flag: the command gets only the index, and the text
// follows.
VCResultado VCMainSucursalRunData::BusTdTrozosPalabrasIC(Id const &idIndice, QString const &szTrozos, VCTabladir &tabladir)
{
    VCLlamadaRun llamada(*this, eOpBusTdTrozosPalabrasIC);
    llamada.Tabla(idIndice);
    return GetMapIndiceComplejo(idIndice)
        ? llamada.Ejecuta([&](VCKrtlBlockingSocket &s) { s.AddToEnvio(szTrozos); }, [&](VCKrtlBlockingSocket &s) { s.ReadResponse(tabladir); })
        : VCResultado(eIndiceDesconocido);
}
