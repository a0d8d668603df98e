#include "catalogue/dictionary/tabla.h"
#include "comandosgrupos.h"
#include "correo.h"
#include "model/values/vcdato.h"
#include "peticionfichas.h"
#include "processes/vcintento.h"
#include "records/vcmultitabladir.h"
#include "records/vcregfileinfo.h"
#include "records/vcregistro.h"
#include "records/vctabladir.h"
#include "records/vcvariableservidor.h"
#include "runs/vcejecucion.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QScopeGuard>
#include <QtEndian>

static quint32 Numero(VCPeticion const &peticion, int nCarga)
{
    return qFromBigEndian<quint32>(peticion.cargas.at(nCarga).constData());
}

// --- reading

static unsigned short LeeFicha(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    QByteArray buffer;
    if (!pTabla)
        return eTablaDesconocida;
    if (!peticion.servidor.m_fichas.Lee(*pTabla, Numero(peticion, 0), buffer))
        return eFichaNoExiste;
    EnviaFicha(peticion.conexion, Numero(peticion, 0), buffer);
    return eBien;
}

static unsigned short LeeFichas(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    VCTabladir pedidas;
    peticion.LeeCarga(0, pedidas);
    if (!pTabla)
        return eTablaDesconocida;
    EnviaFichas(peticion, *pTabla, pedidas);
    return eBien;
}

static unsigned short TodasLasFichas(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCTabladir fichas;
    peticion.servidor.m_fichas.RecorreNumeros(*pTabla, [&fichas](quint32 nFicha) { fichas.Add(nFicha); });
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short InformacionTabla(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCRegFileInfo info;
    VCRegFileInfo::CalculaFilename(VCRegFileInfo::eDatos, peticion.Param(0), info.m_szFichero);
    info.m_nCampo5 = 1;
    info.m_nSiguiente = qint32(peticion.servidor.m_fichas.GetSiguienteFicha(*pTabla));
    info.m_nFichas = qint32(peticion.servidor.m_fichas.CuentaFichas(*pTabla));
    peticion.servidor.m_fichas.GetTiempos(*pTabla, info.m_nCreacion, info.m_nModificacion);
    peticion.conexion.AddToEnvio(info);
    return eBien;
}

// --- contents of object fields

static unsigned short LeeContenido(VCPeticion &peticion)
{
    const QByteArray contenido = peticion.servidor.m_fichas.LeeContenido(VCEjecucion(peticion).GetInstancias(), peticion.Param(1));
    if (contenido.isNull())
        return eElementoNoExiste;
    peticion.conexion.AddToEnvio(contenido);
    return eBien;
}

static unsigned short LeeContenidos(VCPeticion &peticion)
{
    QStringList referencias;
    peticion.LeeCarga(0, referencias);
    referencias.removeDuplicates();
    const QList<qint32> instancias = VCEjecucion(peticion).GetInstancias();
    for (QString const &szReferencia : qAsConst(referencias)) {
        peticion.conexion.ExigeSeguir();
        const QByteArray contenido = peticion.servidor.m_fichas.LeeContenido(instancias, szReferencia);
        if (contenido.isNull())
            continue;
        peticion.conexion.AddToEnvio(1, 1);
        peticion.conexion.AddToEnvio(szReferencia);
        peticion.conexion.AddToEnvio(contenido);
    }
    peticion.conexion.AddToEnvio(0, 1);
    return eBien;
}

// --- transactions

static unsigned short IniciaTransaccion(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    if (!fichas.AcabaRotas(peticion.pSesion->nFamilia))
        return eErrorEscritura;
    const VCTransaccionPtr pTransaccion = fichas.m_transacciones.Inicia(peticion.pSesion->nFamilia);
    pTransaccion->bDeRun = !peticion.Param(0).isEmpty();
    peticion.conexion.AddToEnvio(pTransaccion->nNumero);
    return eBien;
}

// A client can repeat a commit or a rollback, after a lost reply or a restart of the server. Then the
// reply depends on how the transaction has ended.
static unsigned short FinalizaTransaccion(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTransaccionPtr pTransaccion = fichas.m_transacciones.GetPorNumero(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    QMutexLocker uso(&pTransaccion->uso);
    if (pTransaccion->eFin == VCTransaccion::Abierta)
        return fichas.Finaliza(pTransaccion);
    return pTransaccion->bPerdida ? eTransaccionNoFinalizada : eBien;
}

// Rolls back the transaction to the savepoint with this number of operations. The
// transaction stays open and keeps its locks.
static unsigned short DeshaceDesde(VCFichas &fichas, VCTransaccion &transaccion, quint32 nOperaciones)
{
    transaccion.bRevocada = true;                        // stops a process that uses it
    const QMutexLocker uso(&transaccion.uso);
    transaccion.bRevocada = false;
    if (transaccion.eFin != VCTransaccion::Abierta || !transaccion.lugares.contains(nOperaciones))
        return transaccion.eFin == VCTransaccion::Abierta ? static_cast<unsigned short>(eErrorOperacion) : transaccion.GetCodigo();
    const VCTransaccion::Lugar lugar = transaccion.lugares.value(nOperaciones);
    fichas.DeshaceHasta(transaccion, lugar.nDiario);
    transaccion.DeshazPasos(lugar.nPasos);
    transaccion.nOperaciones = nOperaciones;
    return eBien;
}

static unsigned short AbortaTransaccion(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTransaccionPtr pTransaccion = fichas.m_transacciones.GetPorNumero(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    if (!peticion.Param(1).isEmpty())
        return DeshaceDesde(fichas, *pTransaccion, peticion.Param(1).toUInt(nullptr, 16));
    pTransaccion->bRevocada = true;
    QMutexLocker uso(&pTransaccion->uso);
    if (!peticion.Param(2).isEmpty())                    // requested explicitly: moved files aren't moved back
        pTransaccion->bDejaPasos = true;
    if (pTransaccion->eFin == VCTransaccion::Abierta)
        fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
    return pTransaccion->eFin == VCTransaccion::Finalizada ? eTransaccionDesconocida : eBien;
}

static unsigned short CuentaOperaciones(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    VCTransaccionPtr pTransaccion;
    if (const unsigned short nError = fichas.m_transacciones.Busca(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia, pTransaccion))
        return nError;                                   // so the client learns that the transaction has ended
    if (pTransaccion->uso.tryLock()) {                   // false: a process uses it; then there is no savepoint
        pTransaccion->lugares.insert(pTransaccion->nOperaciones, {fichas.GetSecuencia(), int(pTransaccion->pasos.size())});
        pTransaccion->uso.unlock();
    }
    peticion.conexion.AddToEnvio(pTransaccion->nOperaciones.load());
    return eBien;
}

// --- writing

static unsigned short BloqueaFicha(VCPeticion &peticion)
{
    const VCEnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    QByteArray buffer;
    const unsigned short nError = peticion.servidor.m_fichas.BloqueaYLee(transaccion.m_pTransaccion, Tabla(peticion, 1), Numero(peticion, 0), buffer);
    if (nError == eBien)
        EnviaFicha(peticion.conexion, Numero(peticion, 0), buffer);
    return nError;
}

// escribe(author, table, guarda) must call guarda after creating the reply. If the write has no transaction
// of the client, guarda stores the reply together with the change: the client can ask again for a lost
// reply, even after a restart of the server.
template <typename Escribe> static unsigned short EscribeFicha(VCPeticion &peticion, QString const &szTransaccion, int nTabla, Escribe escribe)
{
    const VCEnTransaccion transaccion(peticion, szTransaccion);
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    const VCTablaPtr pTabla = Tabla(peticion, nTabla);
    if (!pTabla)
        return eTablaDesconocida;
    VCEjecucion ejecucion(peticion);
    const auto guarda = [&peticion, bSuelta = transaccion.m_pTransaccion->bPropia] {
        if (bSuelta)
            peticion.conexion.GuardaRespuesta();
    };
    ejecucion.m_conCadaEncargo = [&peticion] { peticion.conexion.GuardaFirme(); };
    VCIntento triggers(&transaccion.m_pTransaccion->nNumero);
    auto suyos = qScopeGuard([&] { transaccion.m_pTransaccion->Anade(triggers.TomaPasos()); });
    const unsigned short nError = escribe(VCFichas::Autor {transaccion.m_pTransaccion, ejecucion}, pTabla, guarda);
    if (nError == eFichaBloqueada)
        // Undoes the effects of the triggers now, because the transaction may stay open.
        VCIntento::Deshaz();
    const bool bFirme = !triggers.GetFirme().isEmpty();
    if (nError != eBien)
        return ejecucion.Explica(nError, bFirme);
    if (bFirme || !triggers.GetRechazo().isEmpty())      // effects and refusals of the triggers
        peticion.conexion.Anuncia(bFirme ? nPorcentajeFirme : 0, triggers.GetRechazo());
    return eBien;
}

static unsigned short AgregaFicha(VCPeticion &peticion)
{
    return EscribeFicha(peticion, peticion.Param(0), 1, [&](VCFichas::Autor const &autor, VCTablaPtr const &pTabla, auto const &guarda) {
        VCRegistro registro(pTabla->pTabla);
        peticion.LeeCarga(0, registro);
        return peticion.servidor.m_fichas.Alta(autor, pTabla, registro, [&] {
            peticion.conexion.AddToEnvio(registro);
            guarda();
        });
    });
}

// Always sends the record, from which the client updates its old buffer.
static void EnviaModificada(VCConexion &conexion, VCRegistro const &registro)
{
    conexion.AddToEnvio(1, 1);
    conexion.AddToEnvio(registro);
}

static unsigned short ModificaFicha(VCPeticion &peticion)
{
    return EscribeFicha(peticion, peticion.Param(0), 1, [&](VCFichas::Autor const &autor, VCTablaPtr const &pTabla, auto const &guarda) {
        VCRegistro registro(pTabla->pTabla);
        peticion.LeeCarga(0, registro);
        return peticion.servidor.m_fichas.Modifica(autor, pTabla, registro, [&] {
            EnviaModificada(peticion.conexion, registro);
            guarda();
        });
    });
}

static unsigned short ModificaSinBloquear(VCPeticion &peticion)
{
    return EscribeFicha(peticion, QString(), 0, [&](VCFichas::Autor const &autor, VCTablaPtr const &pTabla, auto const &guarda) {
        VCRegistro registro(pTabla->pTabla);
        peticion.LeeCarga(0, registro);
        if (peticion.cargas.at(1).size() != registro.GetBuffer().size())
            return static_cast<unsigned short>(eErrorOperacion);
        registro.SetBufferOnlyVie(peticion.cargas.at(1));
        return peticion.servidor.m_fichas.Mezcla(autor, pTabla, registro, [&] {
            EnviaModificada(peticion.conexion, registro);
            guarda();
        });
    });
}

static unsigned short BorraFicha(VCPeticion &peticion)
{
    return EscribeFicha(peticion, peticion.Param(0), 1, [&](VCFichas::Autor const &autor, VCTablaPtr const &pTabla, auto const &guarda) {
        return peticion.servidor.m_fichas.Baja(autor, pTabla, Numero(peticion, 0), peticion.Param(2) != QLatin1String("0"), guarda);
    });
}

static unsigned short ClavesRepetidas(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCRegistro registro(pTabla->pTabla);
    peticion.LeeCarga(0, registro);
    const QList<VCMapObjeto *> indices = peticion.servidor.m_fichas.GetClavesRepetidas(pTabla, registro);
    peticion.conexion.AddToEnvio(static_cast<unsigned short>(indices.size()));
    for (VCMapObjeto const *pIndice : indices)
        peticion.conexion.AddToEnvio(pIndice->GetIdentificador());
    return eBien;
}

// --- rebuilding

// Rebuilds each index in an SQL transaction of its own. So others can write in between, and a crash can't damage an index.
static unsigned short RegeneraIndices(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    return VCEjecucion(peticion).RegeneraIndices(*pTabla);
}

static unsigned short RegeneraDatos(VCPeticion &peticion)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCEjecucion(peticion).RegeneraDatos(*pTabla);
    return eBien;
}

// --- global variables

static unsigned short LeeVariable(VCPeticion &peticion)
{
    const VCVariableServidor variable(peticion.servidor.m_almacen, Instancia(peticion), VCIdentificadorPrimario(peticion.Param(0)));
    if (!variable.Existe())
        return eElementoNoExiste;
    peticion.conexion.AddToEnvio(variable.Lee(peticion.Param(1).toInt()));
    return eBien;
}

static unsigned short GuardaVariable(VCPeticion &peticion)
{
    VCDato dato;
    peticion.LeeCarga(0, dato);
    const VCVariableServidor variable(peticion.servidor.m_almacen, Instancia(peticion), VCIdentificadorPrimario(peticion.Param(0)));
    if (!variable.Existe())
        return eElementoNoExiste;
    variable.Guarda(peticion.Param(1).toInt(), dato);
    return eBien;
}

// --- changes since the session's last request

static unsigned short Refresca(VCPeticion &peticion)
{
    const VCInstanciaServidor instancia = Instancia(peticion);
    if (instancia.nCodigo != 0 && !instancia.bAplicacion) {
        VCFichas &fichas = peticion.servidor.m_fichas;
        const quint32 nAhora = fichas.GetSecuencia();
        VCMultiTabladir cambios;
        const auto todos = fichas.GetCambios(instancia.nCodigo, peticion.pSesion->nMarcaVieja);
        for (auto it = todos.cbegin(); it != todos.cend(); ++it) {
            for (quint32 nFicha : it.value())
                cambios.Add(VCIdentificadorPrimario(it.key()), nFicha);
        }
        peticion.conexion.AddToEnvio(cambios);
        // Sends each change twice: a reply can be lost, or the client may have read a record just before it was changed.
        peticion.pSesion->nMarcaVieja = peticion.pSesion->nMarca.load();
        peticion.pSesion->nMarca = nAhora;
    }
    IntercambiaCorreo(peticion);
    return eBien;
}

const VCFilaComando _aComandosFichas[] = {
    {8, "n", LeeFicha, 0},
    {9, "b", LeeFichas, 0, eNoSeEspera},
    {11, "n", BloqueaFicha, 1},
    {13, "B", AgregaFicha, 1, eGuardaRespuesta | eAvanza, ExigeInstancia},
    {14, "n", BorraFicha, 1, eGuardaRespuesta | eAvanza},
    {15, "B", ModificaFicha, 1, eGuardaRespuesta | eAvanza, ExigeInstancia},
    {16, "r", ModificaSinBloquear, 0, eGuardaRespuesta | eAvanza, ExigeInstancia},
    {17, "", LeeContenido, 0},
    {25, "b", IniciaTransaccion},
    {26, "", FinalizaTransaccion},
    {27, "", AbortaTransaccion},
    {29, "", RegeneraDatos, 0, eNoSeEspera | eAvanza},
    {31, "", RegeneraIndices, 0, eNoSeEspera | eAvanza},
    {33, "", InformacionTabla, 0},
    {34, "", LeeVariable, 0},
    {35, "b", GuardaVariable, 0},
    {37, "l", Refresca},
    {39, "b", LeeContenidos, 0, eNoSeEspera},
    {40, "", TodasLasFichas, 0, eNoSeEspera},
    {44, "b", ClavesRepetidas, 0},
    {58, "", CuentaOperaciones},
};
const int _nComandosFichas = int(std::size(_aComandosFichas));
