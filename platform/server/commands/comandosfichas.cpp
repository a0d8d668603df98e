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

// A commit or an undo may come again, after a lost answer or a restart: what counts is how the number ended.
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

// What was written since that many operations: the transaction goes on with the rest, and with all its locks.
static unsigned short DeshaceDesde(VCFichas &fichas, VCTransaccion &transaccion, quint32 nOperaciones)
{
    transaccion.bRevocada = true;                        // a process that works in it stops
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
    if (!peticion.Param(2).isEmpty())                    // somebody has ordered it: files stay where they are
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
        return nError;                                   // so its client learns that it has lost it
    if (pTransaccion->uso.tryLock()) {                   // else a process works in it: nobody can go back to here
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

// escribe(author, table, guarda) calls guarda once it has made its reply. That of a write outside any transaction is then
// kept in the database with its change: a client that lost it may come back after a restart of the server.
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
        VCIntento::Deshaz();                             // its transaction may go on
    const bool bFirme = !triggers.GetFirme().isEmpty();
    if (nError != eBien)
        return ejecucion.Explica(nError, bFirme);
    if (bFirme || !triggers.GetRechazo().isEmpty())      // it stands, and its caller hears of what doesn't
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

// Always with the record: the client's old buffer goes by it.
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

// Index by index: others write in between, and each is the old one or the new one whenever the server is killed.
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

// --- what has changed since the session last asked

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
        // Each change is told twice: it covers a lost answer, and a read that crossed the change.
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
