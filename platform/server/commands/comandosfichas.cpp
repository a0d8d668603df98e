#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "catalogue/data/variable.h"
#include "comandosgrupos.h"
#include "correo.h"
#include "model/values/vccampoobjeto.h"
#include "model/values/vcdato.h"
#include "model/records/vckeyarray.h"
#include "model/records/vckeydirarray.h"
#include "processes/records/vcmultitabladir.h"
#include "processes/records/vcregfileinfo.h"
#include "processes/records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "processes/records/vctabladir.h"
#include "vccatalogo.h"
#include "vcconexion.h"
#include "vcservidor.h"
#include <QSet>
#include <QtEndian>

// --- what the commands have in common

static VCInstanciaServidor Instancia(VCPeticion const &peticion)
{
    return peticion.pCatalogo->m_instancias.value(peticion.pSesion->nInstancia);
}

static VCTablaPtr Tabla(VCPeticion const &peticion, int nParam)
{
    const VCInstanciaServidor instancia = Instancia(peticion);
    return instancia.nCodigo != 0 ? peticion.servidor.m_fichas.GetTabla(instancia, peticion.Param(nParam)) : nullptr;
}

// The place of an index in its table; -1 when it has none of that name.
static int Indice(VCTablaServidor const &tabla, QString const &szIndice)
{
    return tabla.pTabla->LocalizaIdObjeto(EMITipoMapObjeto::Indice, VCIdentificadorPrimario(szIndice));
}

// Data instances that the session's program has open: its object fields may come from any of them.
static QList<qint32> InstanciasAbiertas(VCPeticion const &peticion)
{
    QSet<qint32> instancias {peticion.pSesion->nInstancia};
    for (VCSesionPtr const &pSesion : peticion.servidor.m_sesiones.GetFamilia(peticion.pSesion->nFamilia)) {
        if (pSesion->nInstancia != 0)
            instancias.insert(pSesion->nInstancia);
    }
    return instancias.values();
}

// Answers to reads carry no contents of object fields: each would mark its field as changed before anybody typed.
static void EnviaFicha(VCConexion &conexion, quint32 nFicha, QByteArray const &buffer)
{
    conexion.AddToEnvio(static_cast<unsigned int>(buffer.size() + 9));
    conexion.AddToEnvio(nFicha);
    conexion.AddToEnvio(buffer);
    conexion.AddToEnvio(0, 1);
}

static quint32 Numero(VCPeticion const &peticion, int nCarga)
{
    return qFromBigEndian<quint32>(peticion.cargas.at(nCarga).constData());
}

// A command inside the client's transaction, or in one of its own when the number is 0.
class EnTransaccion
{
public:
    EnTransaccion(VCPeticion const &peticion, QString const &szNumero)
        : m_fichas(peticion.servidor.m_fichas)
    {
        const quint32 nNumero = szNumero.toUInt(nullptr, 16);
        if (nNumero == 0)
            m_pTransaccion = m_fichas.m_transacciones.Inicia(peticion.pSesion->nFamilia, true);
        else
            m_nError = m_fichas.m_transacciones.Busca(nNumero, peticion.pSesion->nFamilia, m_pTransaccion);
        if (m_nError != eBien)
            return;
        m_uso = std::make_unique<QMutexLocker>(&m_pTransaccion->uso);
        if (m_pTransaccion->eFin != VCTransaccion::Abierta)          // ended while this command waited for another one
            m_nError = m_fichas.m_transacciones.Busca(nNumero, peticion.pSesion->nFamilia, m_pTransaccion);
    }
    ~EnTransaccion()
    {
        if (m_pTransaccion && m_pTransaccion->bPropia)
            m_fichas.Finaliza(m_pTransaccion);           // its writes are in place already
    }
    unsigned short m_nError = eBien;
    VCTransaccionPtr m_pTransaccion;

private:
    VCFichas &m_fichas;
    std::unique_ptr<QMutexLocker> m_uso;
};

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
    peticion.servidor.m_fichas.LeeVarias(*pTabla, QVector<quint32>(pedidas.begin(), pedidas.end()),
                                         [&peticion](quint32 nFicha, QByteArray const &buffer) {
                                             peticion.conexion.AddToEnvio(1, 1);
                                             EnviaFicha(peticion.conexion, nFicha, buffer);
                                         });
    peticion.conexion.AddToEnvio(0, 1);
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

// --- searches by index

struct Busqueda {
    VCTablaPtr pTabla;
    int nIndice = -1;
    VCClavesGuardadas::EModo eModo = VCClavesGuardadas::Igual;
};

// Table and index at these parameters, the selector behind them; every key must have the index's length.
static unsigned short Prepara(VCPeticion const &peticion, int nParam, QList<int> const &cargasClave, Busqueda &busqueda)
{
    busqueda.pTabla = Tabla(peticion, nParam);
    if (!busqueda.pTabla)
        return eTablaDesconocida;
    busqueda.nIndice = Indice(*busqueda.pTabla, peticion.Param(nParam + 1));
    if (busqueda.nIndice < 0)
        return eIndiceDesconocido;
    const int nModo = peticion.Param(nParam + 2).toInt();
    if (nModo < VCClavesGuardadas::Igual || nModo > VCClavesGuardadas::Ultima)
        return eIndiceDesconocido;
    busqueda.eModo = VCClavesGuardadas::EModo(nModo);
    const int nKeylen = GetLongitudClaveIndice(::GetIndice(busqueda.pTabla->pTabla, busqueda.nIndice));
    for (int nCarga : cargasClave) {
        if (peticion.cargas.at(nCarga).size() != nKeylen && busqueda.eModo < VCClavesGuardadas::Primera)
            return eIndiceDesconocido;
    }
    return eBien;
}

static unsigned short BuscaPosicion(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = Prepara(peticion, 0, {0}, busqueda))
        return nError;
    QByteArray clave;
    const quint32 nFicha = peticion.servidor.m_fichas.BuscaClave(*busqueda.pTabla, busqueda.nIndice, busqueda.eModo, peticion.cargas.at(0), &clave);
    if (nFicha == 0)
        return eFichaNoExiste;
    peticion.conexion.AddToEnvio(nFicha);
    peticion.conexion.AddToEnvio(clave);
    return eBien;
}

static unsigned short BuscaFicha(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = Prepara(peticion, 0, {0}, busqueda))
        return nError;
    VCFichas &fichas = peticion.servidor.m_fichas;
    const quint32 nFicha = fichas.BuscaClave(*busqueda.pTabla, busqueda.nIndice, busqueda.eModo, peticion.cargas.at(0), nullptr);
    QByteArray buffer;
    if (nFicha == 0 || !fichas.Lee(*busqueda.pTabla, nFicha, buffer))
        return eFichaNoExiste;
    EnviaFicha(peticion.conexion, nFicha, buffer);
    return eBien;
}

static unsigned short BuscaYBloquea(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    Busqueda busqueda;
    if (const unsigned short nError = Prepara(peticion, 1, {0}, busqueda))
        return nError;
    VCFichas &fichas = peticion.servidor.m_fichas;
    quint32 nFicha = 0;
    if (const unsigned short nError = fichas.BuscaYBloquea(transaccion.m_pTransaccion, busqueda.pTabla, busqueda.nIndice, busqueda.eModo,
                                                           peticion.cargas.at(0), nFicha)) {
        if (nError != eFichaNoExiste)                    // the client takes a busy record for none, too, and goes on
            transaccion.m_pTransaccion->bPerdida = true;
        return nError;
    }
    QByteArray buffer;
    if (!fichas.Lee(*busqueda.pTabla, nFicha, buffer))
        return eFichaNoExiste;
    EnviaFicha(peticion.conexion, nFicha, buffer);
    return eBien;
}

// The records of exact keys, in the order in which the keys came; toma gets 0 for a key that isn't there.
template <typename Toma> static unsigned short PorClaves(VCPeticion &peticion, VCKeyArray &claves, Busqueda &busqueda, Toma toma)
{
    peticion.LeeCarga(0, claves);
    if (const unsigned short nError = Prepara(peticion, 0, {}, busqueda))
        return nError;
    if (claves.GetKeylen() != GetLongitudClaveIndice(::GetIndice(busqueda.pTabla->pTabla, busqueda.nIndice)))
        return eIndiceDesconocido;
    for (int i = 0; i < claves.GetCuenta(); i++)
        toma(i, peticion.servidor.m_fichas.BuscaClave(*busqueda.pTabla, busqueda.nIndice, VCClavesGuardadas::Igual, claves.GetClave(i), nullptr));
    return eBien;
}

static unsigned short BuscaPosiciones(VCPeticion &peticion)
{
    VCKeyArray claves;
    Busqueda busqueda;
    VCTabladir fichas;
    const unsigned short nError = PorClaves(peticion, claves, busqueda, [&fichas](int, quint32 nFicha) {
        if (nFicha != 0)
            fichas.Add(nFicha);
    });
    if (nError != eBien || fichas.GetCuenta() == 0)
        return nError != eBien ? nError : static_cast<unsigned short>(eFichaNoExiste);
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short BuscaYLee(VCPeticion &peticion)
{
    VCKeyArray claves;
    Busqueda busqueda;
    QVector<quint32> halladas;
    QList<int> perdidas;
    const unsigned short nError = PorClaves(peticion, claves, busqueda, [&](int i, quint32 nFicha) {
        if (nFicha != 0)
            halladas.append(nFicha);
        else
            perdidas.append(i);
    });
    if (nError != eBien)
        return nError;
    peticion.servidor.m_fichas.LeeVarias(*busqueda.pTabla, halladas, [&peticion](quint32 nFicha, QByteArray const &buffer) {
        peticion.conexion.AddToEnvio(1, 1);
        EnviaFicha(peticion.conexion, nFicha, buffer);
    });
    peticion.conexion.AddToEnvio(0, 1);
    VCKeyArray sinFicha(claves.GetKeylen());
    for (int i : qAsConst(perdidas))
        sinFicha.Add(claves.GetClave(i));
    peticion.conexion.AddToEnvio(sinFicha);
    return eBien;
}

// Finding nothing is an empty list here: a refusal would be shown to the user.
static unsigned short BuscaLimites(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = Prepara(peticion, 0, {0, 1}, busqueda))
        return nError;
    VCTabladir fichas;
    peticion.servidor.m_fichas.RecorreClaves(*busqueda.pTabla, busqueda.nIndice, peticion.cargas.at(0), peticion.cargas.at(1),
                                             [&fichas](QByteArray const &, quint32 nFicha) { fichas.Add(nFicha); });
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short BuscaLimitesConClaves(VCPeticion &peticion)
{
    Busqueda busqueda;
    if (const unsigned short nError = Prepara(peticion, 0, {0, 1}, busqueda))
        return nError;
    VCKeydirArray claves(::GetIndice(busqueda.pTabla->pTabla, busqueda.nIndice));
    peticion.servidor.m_fichas.RecorreClaves(*busqueda.pTabla, busqueda.nIndice, peticion.cargas.at(0), peticion.cargas.at(1),
                                             [&claves](QByteArray const &clave, quint32 nFicha) { claves.Add(clave.constData(), nFicha); });
    peticion.conexion.AddToEnvio(claves);
    return eBien;
}

// Words and pieces of words: their keys are a few packed characters before the record's position.
static unsigned short BuscaFrase(VCPeticion &peticion, bool bTodas)
{
    Busqueda busqueda;
    busqueda.pTabla = Tabla(peticion, 0);
    if (!busqueda.pTabla)
        return eTablaDesconocida;
    busqueda.nIndice = Indice(*busqueda.pTabla, peticion.Param(1));
    if (busqueda.nIndice < 0)
        return eIndiceDesconocido;
    VCRegistro registro(busqueda.pTabla->pTabla);
    const int nPalabras = registro.CalcularClavesFromFrase(busqueda.nIndice, peticion.Texto(0));
    const int nKeylen = registro.GetKeylenIndice(busqueda.nIndice);
    VCTabladir halladas;
    for (int i = 0; i < nPalabras; i++) {
        const QByteArray palabra = registro.GetKeydirArray(busqueda.nIndice)->GetEntrada(i).left(nKeylen - 4);
        VCTabladir deUna;
        peticion.servidor.m_fichas.RecorreClaves(*busqueda.pTabla, busqueda.nIndice, palabra + QByteArray(4, '\0'), palabra + QByteArray(4, '\xFF'),
                                                 [&deUna](QByteArray const &, quint32 nFicha) { deUna.Add(nFicha); });
        if (i == 0)
            halladas = deUna;
        else if (bTodas)
            halladas.Cruzar(deUna);
        else
            halladas.Anadir(deUna, false);
    }
    peticion.conexion.AddToEnvio(halladas);
    return eBien;
}

static unsigned short BuscaPalabras(VCPeticion &peticion)
{
    return BuscaFrase(peticion, peticion.Param(2) == QLatin1String("1"));
}

static unsigned short BuscaTrozos(VCPeticion &peticion)
{
    return BuscaFrase(peticion, true);
}

// Fields without an index: their bytes in every record.
static unsigned short BuscaCampo(VCPeticion &peticion, QByteArray const &bajo, QByteArray const &alto)
{
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    const int nCampo = VCFormatoTabla::De(pTabla->pTabla).GetNumeroCampo(VCIdentificadorPrimario(peticion.Param(1)));
    if (nCampo < 0)
        return eCampoDesconocido;
    const VCFormatoCampo formato = VCFormatoTabla::De(pTabla->pTabla).GetCampo(nCampo);
    VCTabladir fichas;
    peticion.servidor.m_fichas.RecorreFichas(*pTabla, [&](quint32 nFicha, QByteArray const &buffer) {
        const QByteArray valor = buffer.mid(int(formato.nPosicion), formato.nLongitud);
        if (memcmp(valor.constData(), bajo.constData(), size_t(qMin(valor.size(), bajo.size()))) >= 0
            && memcmp(valor.constData(), alto.constData(), size_t(qMin(valor.size(), alto.size()))) <= 0)
            fichas.Add(nFicha);
    });
    peticion.conexion.AddToEnvio(fichas);
    return eBien;
}

static unsigned short BuscaCampoIgual(VCPeticion &peticion)
{
    return BuscaCampo(peticion, peticion.cargas.at(0), peticion.cargas.at(0));
}

static unsigned short BuscaCampoLimites(VCPeticion &peticion)
{
    return BuscaCampo(peticion, peticion.cargas.at(0), peticion.cargas.at(1));
}

// --- contents of object fields

static unsigned short LeeContenido(VCPeticion &peticion)
{
    const QByteArray contenido = peticion.servidor.m_fichas.LeeContenido(InstanciasAbiertas(peticion), peticion.Param(1));
    if (contenido.isNull())
        return eElementoNoExiste;
    peticion.conexion.AddToEnvio(contenido);
    return eBien;
}

static unsigned short LeeContenidos(VCPeticion &peticion)
{
    QStringList referencias;
    peticion.LeeCarga(0, referencias);
    const QList<qint32> instancias = InstanciasAbiertas(peticion);
    for (QString const &szReferencia : qAsConst(referencias)) {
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
    peticion.conexion.AddToEnvio(peticion.servidor.m_fichas.m_transacciones.Inicia(peticion.pSesion->nFamilia)->nNumero);
    return eBien;
}

// A commit or an undo may come again, after a lost answer or a restart: what counts is how the number ended.
static unsigned short FinalizaTransaccion(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTransaccionPtr pTransaccion = fichas.m_transacciones.GetTerminada(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    QMutexLocker uso(&pTransaccion->uso);
    if (pTransaccion->eFin == VCTransaccion::Abierta)
        return fichas.Finaliza(pTransaccion);
    return pTransaccion->bPerdida ? eTransaccionNoFinalizada : eBien;
}

static unsigned short AbortaTransaccion(VCPeticion &peticion)
{
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTransaccionPtr pTransaccion = fichas.m_transacciones.GetTerminada(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    QMutexLocker uso(&pTransaccion->uso);
    if (pTransaccion->eFin == VCTransaccion::Abierta)
        fichas.Deshace(pTransaccion, VCTransaccion::Deshecha);
    return pTransaccion->eFin == VCTransaccion::Finalizada ? eTransaccionDesconocida : eBien;
}

static unsigned short CuentaOperaciones(VCPeticion &peticion)
{
    const VCTransaccionPtr pTransaccion
        = peticion.servidor.m_fichas.m_transacciones.GetTerminada(peticion.Param(0).toUInt(nullptr, 16), peticion.pSesion->nFamilia);
    if (!pTransaccion)
        return eTransaccionDesconocida;
    peticion.conexion.AddToEnvio(pTransaccion->nOperaciones);
    return eBien;
}

// --- writing

// The reply, kept in the database with its change: a client that lost it may come back after a restart of the server.
template <typename Envia> static VCFichas::Respuesta Responde(VCPeticion &peticion, EnTransaccion const &transaccion, Envia envia)
{
    return [&peticion, &transaccion, envia] {
        envia(peticion.conexion);
        if (transaccion.m_pTransaccion->bPropia)
            peticion.conexion.GuardaRespuesta();
    };
}

static unsigned short BloqueaFicha(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTablaPtr pTabla = Tabla(peticion, 1);
    QByteArray buffer;
    unsigned short nError = eTablaDesconocida;
    if (pTabla)
        nError = fichas.Bloquea(transaccion.m_pTransaccion, *pTabla, Numero(peticion, 0));
    if (nError == eBien && !fichas.Lee(*pTabla, Numero(peticion, 0), buffer))
        nError = eFichaYaNoExiste;
    if (nError != eBien) {                               // the client takes any refusal for an undone transaction
        if (!transaccion.m_pTransaccion->bPropia && transaccion.m_pTransaccion->eFin == VCTransaccion::Abierta)
            fichas.Deshace(transaccion.m_pTransaccion, VCTransaccion::Deshecha);
        return nError;
    }
    EnviaFicha(peticion.conexion, Numero(peticion, 0), buffer);
    return eBien;
}

static unsigned short AgregaFicha(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    const VCTablaPtr pTabla = Tabla(peticion, 1);
    if (!pTabla)
        return eTablaDesconocida;
    VCRegistro registro(pTabla->pTabla);
    peticion.LeeCarga(0, registro);
    return peticion.servidor.m_fichas.Alta(transaccion.m_pTransaccion, pTabla, registro, InstanciasAbiertas(peticion),
                                           Responde(peticion, transaccion, [&](VCConexion &conexion) { conexion.AddToEnvio(registro); }));
}

// Always with the record: the client's old buffer goes by it.
static void EnviaModificada(VCConexion &conexion, VCRegistro const &registro)
{
    conexion.AddToEnvio(1, 1);
    conexion.AddToEnvio(registro);
}

static unsigned short ModificaFicha(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    const VCTablaPtr pTabla = Tabla(peticion, 1);
    if (!pTabla)
        return eTablaDesconocida;
    VCRegistro registro(pTabla->pTabla);
    peticion.LeeCarga(0, registro);
    return peticion.servidor.m_fichas.Modifica(transaccion.m_pTransaccion, pTabla, registro, InstanciasAbiertas(peticion),
                                               Responde(peticion, transaccion, [&](VCConexion &conexion) { EnviaModificada(conexion, registro); }));
}

// Without a lock taken before: the fields that the client changed go into the record as it is now, unless somebody else
// has changed one of them.
static unsigned short ModificaSinBloquear(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, QString());
    VCFichas &fichas = peticion.servidor.m_fichas;
    const VCTablaPtr pTabla = Tabla(peticion, 0);
    if (!pTabla)
        return eTablaDesconocida;
    VCRegistro registro(pTabla->pTabla);
    peticion.LeeCarga(0, registro);
    if (const unsigned short nError = fichas.Bloquea(transaccion.m_pTransaccion, *pTabla, registro.m_nPosicion))
        return nError;
    QByteArray mezcla;
    if (!fichas.Lee(*pTabla, registro.m_nPosicion, mezcla))
        return eFichaNoExiste;
    const QByteArray enviado = registro.GetBuffer();
    const QByteArray leido = peticion.cargas.at(1);
    VCFormatoTabla const &formato = VCFormatoTabla::De(pTabla->pTabla);
    VCRegistro guardado(pTabla->pTabla);
    guardado.SetBuffer(mezcla);
    // Of a request that has come before the stored content is the sent one, under a reference of its own.
    const auto yaGuardado = [&](VCCampoObjeto const *pObjeto, int nCampo) {
        QString szReferencia;
        guardado.GetCampo(nCampo, szReferencia);
        return pObjeto && fichas.LeeContenido({pTabla->nInstancia}, szReferencia) == pObjeto->GetContenido().GetBytes();
    };
    if (leido.size() != mezcla.size() || enviado.size() != mezcla.size())
        return eErrorOperacion;
    for (int i = 0; i < formato.m_campos.size(); i++) {
        VCFormatoCampo const &campo = formato.GetCampo(i);
        const int nPosicion = int(campo.nPosicion);
        VCCampoObjeto const *pObjeto = nullptr;
        if (campo.eTipo == EMITipoCampo::Objeto)
            pObjeto = registro.GetCampoObjeto(::GetCampo(pTabla->pTabla, i)->GetIdentificador());
        const QByteArray nuevo = enviado.mid(nPosicion, campo.nLongitud);
        const QByteArray viejo = leido.mid(nPosicion, campo.nLongitud);
        const QByteArray hay = mezcla.mid(nPosicion, campo.nLongitud);
        if (nuevo == viejo && !pObjeto)
            continue;
        if (hay != viejo && hay != nuevo && !yaGuardado(pObjeto, i))
            return eCampoModificado;
        mezcla.replace(nPosicion, campo.nLongitud, nuevo);
    }
    registro.SetBufferOnlyNew(mezcla);
    return fichas.Modifica(transaccion.m_pTransaccion, pTabla, registro, InstanciasAbiertas(peticion),
                           [&] { EnviaModificada(peticion.conexion, registro); });
}

static unsigned short BorraFicha(VCPeticion &peticion)
{
    const EnTransaccion transaccion(peticion, peticion.Param(0));
    if (transaccion.m_nError != eBien)
        return transaccion.m_nError;
    const VCTablaPtr pTabla = Tabla(peticion, 1);
    if (!pTabla)
        return eTablaDesconocida;
    return peticion.servidor.m_fichas.Baja(transaccion.m_pTransaccion, pTabla, Numero(peticion, 0), peticion.Param(2) != QLatin1String("0"),
                                           Responde(peticion, transaccion, [](VCConexion &) {}));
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

// --- global variables: no transaction undoes them

static VCMapObjeto const *Variable(VCPeticion const &peticion)
{
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(Instancia(peticion).szCaja);
    VCMapObjeto const *pVariable = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Variable, VCIdentificadorPrimario(peticion.Param(0))) : nullptr;
    return pVariable && GetPersistenciaVariable(pVariable) == EMIPersistenciaVariable::Disco ? pVariable : nullptr;
}

static unsigned short LeeVariable(VCPeticion &peticion)
{
    VCMapObjeto const *pVariable = Variable(peticion);
    if (!pVariable)
        return eElementoNoExiste;
    VCDato dato = VCRunVariables::DatoVacio(pVariable);
    const QVariant guardado = peticion.servidor.m_almacen.Valor(
        QStringLiteral("SELECT dato FROM variables WHERE instancia = ? AND variable = ? AND indice = ?"),
        {peticion.pSesion->nInstancia.load(), peticion.Param(0), peticion.Param(1).toInt()});
    if (!guardado.isNull())
        LeeImagenKrtl(guardado.toByteArray(), dato);
    peticion.conexion.AddToEnvio(dato);
    return eBien;
}

static unsigned short GuardaVariable(VCPeticion &peticion)
{
    VCDato dato;
    peticion.LeeCarga(0, dato);
    if (!Variable(peticion))
        return eElementoNoExiste;
    VCEscritura escritura(peticion.servidor.m_almacen);
    peticion.servidor.m_almacen.Ejecuta(QStringLiteral("INSERT OR REPLACE INTO variables VALUES (?, ?, ?, ?)"),
                                        {peticion.pSesion->nInstancia.load(), peticion.Param(0), peticion.Param(1).toInt(), peticion.cargas.first()});
    escritura.Confirma();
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
    {9, "b", LeeFichas, 0, eSoloLee},
    {11, "n", BloqueaFicha, 1},
    {13, "b", AgregaFicha, 1, eGuardaRespuesta},
    {14, "n", BorraFicha, 1, eGuardaRespuesta},
    {15, "b", ModificaFicha, 1, eGuardaRespuesta},
    {16, "r", ModificaSinBloquear, 0},
    {17, "", LeeContenido, 0},
    {18, "b", BuscaPosicion, 0},
    {19, "b", BuscaFicha, 0},
    {20, "b", BuscaPosiciones, 0, eSoloLee},
    {21, "b", BuscaYLee, 0, eSoloLee},
    {22, "k", BuscaLimites, 0, eSoloLee},
    {23, "b", BuscaPalabras, 0, eSoloLee},
    {24, "b", BuscaTrozos, 0, eSoloLee},
    {25, "b", IniciaTransaccion},
    {26, "", FinalizaTransaccion},
    {27, "", AbortaTransaccion},
    {33, "", InformacionTabla, 0},
    {34, "", LeeVariable, 0},
    {35, "b", GuardaVariable, 0},
    {37, "l", Refresca},
    {38, "k", BuscaLimitesConClaves, 0, eSoloLee},
    {39, "b", LeeContenidos, 0, eSoloLee},
    {40, "", TodasLasFichas, 0, eSoloLee},
    {41, "b", BuscaCampoIgual, 0, eSoloLee},
    {42, "k", BuscaCampoLimites, 0, eSoloLee},
    {43, "b", BuscaYBloquea, 1},
    {44, "b", ClavesRepetidas, 0},
    {58, "", CuentaOperaciones},
};
const int _nComandosFichas = int(std::size(_aComandosFichas));
