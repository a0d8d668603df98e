#include "vcfichas.h"
#include "boxes/vcmapcaja.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/historico.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "flujo.h"
#include "model/values/vccampoobjeto.h"
#include "model/records/vckeydirarray.h"
#include "processes/records/vcregistro.h"
#include "vcacceso.h"
#include "vccatalogo.h"
#include "vcservidor.h"
#include <QScopeGuard>

// What a write takes out of the keys and puts in, as the log keeps it.
struct VCFichas::Cambio {
    struct Clave {
        quint32 nIndice;
        QByteArray clave;
    };
    quint32 nFicha = 0;
    QVariant anterior;                       // the buffer before; null when there was none
    QList<Clave> quitadas;
    QList<Clave> puestas;

    static QByteArray Imagen(QList<Clave> const &claves)
    {
        QByteArray datos;
        VCFlujo flujo(&datos, QIODevice::WriteOnly);
        for (Clave const &clave : claves)
            flujo << clave.nIndice << clave.clave;
        return datos;
    }
    static QList<Clave> Lee(QByteArray const &datos)
    {
        QList<Clave> claves;
        VCFlujo flujo(datos);
        while (!flujo.atEnd() && flujo.status() == QDataStream::Ok) {
            Clave clave {};
            flujo >> clave.nIndice >> clave.clave;
            claves.append(clave);
        }
        return claves;
    }
};

struct VCFichas::Obstaculo {
    quint32 nTransaccion;                    // that has given up a key, or 0 …
    VCFichaID ficha;                         // … and the record that another one holds
};

// Keys that others have given up count as taken, and tell who may give them back.
class VCFichas::Guardada : public VCTablaGuardada
{
public:
    // Without a transaction it only reads.
    Guardada(VCFichas &fichas, VCTablaPtr const &pTabla, VCTransaccionPtr const &pTransaccion, QList<qint32> const &instancias)
        : m_fichas(fichas), m_pTabla(pTabla), m_pTransaccion(pTransaccion), m_instancias(instancias) {}

    VCMapObjeto const *GetMapTabla() const override { return m_pTabla->pTabla; }
    unsigned int BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada) override;
    bool SiguienteContador(unsigned int &nNumero) override
    {
        m_fichas.m_almacen.Haz(QStringLiteral("UPDATE tablas SET contador = contador + 1 WHERE numero = ?"), {m_pTabla->nTabla});
        nNumero = m_fichas.m_almacen.Valor(QStringLiteral("SELECT contador FROM tablas WHERE numero = ?"), {m_pTabla->nTabla}).toUInt();
        return true;
    }
    bool Lee(VCRegistro &registro, bool bBloquea) override;
    void Modifica(VCRegistro &registro) override;
    void Traslada(VCRegistro &registro) override;
    QList<unsigned int> GetFichasParte(int nIndice, QByteArray const &comienzo) override;
    Ptr GetEnlazada(VCIdentificadorRef const &idTabla) override;
    QList<Ptr> GetPlurales(VCIdentificadorRef const &idTabla) override;

    VCFichas &m_fichas;
    const VCTablaPtr m_pTabla;
    const VCTransaccionPtr m_pTransaccion;
    const QList<qint32> m_instancias;        // where contents of object fields may come from
    quint32 m_nEspera = 0;                   // the transaction that has given up a key found in the way

private:
    Ptr Otra(VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &idTabla) const;
    QString PartirTabla(VCIdentificadorRef const &ref, VCIdentificadorPrimario &idTabla) const;           // answers the box
};

static const char *const aOrdenClaves[] = {
    "AND clave = ? ORDER BY clave, ficha",
    "AND clave > ? ORDER BY clave, ficha",
    "AND clave < ? ORDER BY clave DESC, ficha DESC",
    "AND clave >= ? ORDER BY clave, ficha",
    "AND clave <= ? ORDER BY clave DESC, ficha DESC",
    "ORDER BY clave, ficha",
    "ORDER BY clave DESC, ficha DESC",
};

unsigned int VCFichas::Guardada::BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada)
{
    const quint32 nPropia = m_pTransaccion && !m_pTransaccion->bPropia ? m_pTransaccion->nNumero : 0xFFFFFFFF;
    QVariantList valores {m_pTabla->indices.at(nIndice), nPropia};
    if (eModo < Primera)
        valores.append(clave);
    VCConsulta fila(m_fichas.m_almacen, QStringLiteral("SELECT clave, ficha, cedida FROM claves WHERE indice = ? AND cedida <> ? %1 LIMIT 1")
                                            .arg(QLatin1String(aOrdenClaves[eModo])), valores);
    if (!fila.next())
        return 0;
    if (fila.value(2).toUInt() != 0 && eModo == Igual)
        m_nEspera = fila.value(2).toUInt();
    if (pHallada)
        *pHallada = fila.value(0).toByteArray();
    return fila.value(1).toUInt();
}

VCFichas::VCFichas(VCServidor &servidor)
    : m_transacciones(servidor.m_almacen), m_servidor(servidor), m_almacen(servidor.m_almacen)
{
    m_nConfirmada = m_nSecuencia = m_almacen.Valor(QStringLiteral("SELECT max(secuencia) FROM fichas")).toUInt();
    // A program that has said nothing for a minute has died: what it holds goes to whoever needs it.
    m_transacciones.m_cede = [this](VCTransaccionPtr const &pTransaccion) {
        return !pTransaccion->bPropia && DeshaceCallada(pTransaccion, 60);
    };
}

// --- tables

quint32 VCFichas::NumeroDeFila(const char *pszTabla, const char *pszGrupo, qint64 nGrupo, QString const &szNombre, bool *pbNueva)
{
    const QString szTabla = QLatin1String(pszTabla);
    const QString szBusca = QStringLiteral("SELECT numero FROM %1 WHERE %2 = ? AND nombre = ?").arg(szTabla, QLatin1String(pszGrupo));
    const QVariant numero = m_almacen.Valor(szBusca, {nGrupo, szNombre});
    if (!numero.isNull())
        return numero.toUInt();
    m_almacen.Haz(QStringLiteral("INSERT INTO %1 (%2, nombre) VALUES (?, ?)").arg(szTabla, QLatin1String(pszGrupo)), {nGrupo, szNombre});
    if (pbNueva)
        *pbNueva = true;
    return m_almacen.Valor(szBusca, {nGrupo, szNombre}).toUInt();
}

void VCFichas::OlvidaTablas()
{
    QWriteLocker cierre(&m_cerrojoTablas);
    m_tablas.clear();
}

VCTablaPtr VCFichas::GetTabla(VCInstanciaServidor const &instancia, QString const &szTabla)
{
    const QPair<qint32, QString> clave(instancia.nCodigo, szTabla);
    {
        QReadLocker cierre(&m_cerrojoTablas);
        if (const VCTablaPtr pTabla = m_tablas.value(clave))
            return pTabla;
    }
    VCMapCaja const *pCaja = instancia.bAplicacion ? nullptr : GetEstibador()->GetCaja(instancia.szCaja);
    VCMapObjeto const *pObjeto = pCaja ? pCaja->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szTabla)) : nullptr;
    if (!pObjeto || GetResidenciaTabla(pObjeto) == EMIResidenciaTabla::Memoria)
        return nullptr;
    auto pTabla = std::make_shared<VCTablaServidor>();
    pTabla->pTabla = pObjeto;
    pTabla->nInstancia = instancia.nCodigo;
    pTabla->bSeEscribe = pObjeto->GetNumeroObjetos(EMITipoMapObjeto::Trigger) == 0;
    // Within a write that may still be undone its new rows are too: nothing remembers them yet.
    const bool bDentro = VCEscritura::EstaEnCurso();
    const auto pEscritura = bDentro ? nullptr : std::make_unique<VCEscritura>(m_almacen, false);
    bool bNuevas = false;
    pTabla->nTabla = NumeroDeFila("tablas", "instancia", instancia.nCodigo, szTabla, &bNuevas);
    for (int i = 0; i < NumeroIndices(pObjeto); i++)
        pTabla->indices.append(NumeroDeFila("indices", "tabla", pTabla->nTabla, ::GetIndice(pObjeto, i)->GetIdentificador().GetTexto(), &bNuevas));
    if (pEscritura)
        pEscritura->Confirma();
    if (bDentro && bNuevas)
        return pTabla;
    QWriteLocker cierre(&m_cerrojoTablas);
    m_tablas.insert(clave, pTabla);
    return pTabla;
}

// --- reading

bool VCFichas::Lee(VCTablaServidor const &tabla, quint32 nFicha, QByteArray &buffer)
{
    VCConsulta fila(m_almacen, QStringLiteral("SELECT buffer FROM fichas WHERE tabla = ? AND numero = ? AND buffer IS NOT NULL"),
                    {tabla.nTabla, nFicha});
    if (!fila.next())
        return false;
    buffer = fila.value(0).toByteArray();
    return true;
}

quint32 VCFichas::BuscaClave(VCTablaServidor const &tabla, int nIndice, VCClavesGuardadas::EModo eModo, QByteArray const &clave,
                             QByteArray *pHallada)
{
    QVariantList valores {tabla.indices.at(nIndice)};
    if (eModo < VCClavesGuardadas::Primera)
        valores.append(clave);
    VCConsulta fila(m_almacen, QStringLiteral("SELECT clave, ficha FROM claves WHERE indice = ? AND cedida = 0 %1 LIMIT 1")
                                   .arg(QLatin1String(aOrdenClaves[eModo])), valores);
    if (!fila.next())
        return 0;
    if (pHallada)
        *pHallada = fila.value(0).toByteArray();
    return fila.value(1).toUInt();
}

void VCFichas::RecorreClaves(VCTablaServidor const &tabla, int nIndice, QByteArray const &baja, QByteArray const &alta, PorClave const &toma)
{
    VCConsulta fila(m_almacen, QStringLiteral("SELECT clave, ficha FROM claves WHERE indice = ? AND clave BETWEEN ? AND ? AND cedida = 0"
                                              " ORDER BY clave, ficha"), {tabla.indices.at(nIndice), baja, alta});
    while (fila.next())
        toma(fila.value(0).toByteArray(), fila.value(1).toUInt());
}

void VCFichas::LeeVarias(VCTablaServidor const &tabla, QVector<quint32> const &fichas, PorFicha const &toma)
{
    for (int i = 0; i < fichas.size();) {
        int nHasta = i + 1;                  // lists mostly hold runs of consecutive numbers: one question for each
        while (nHasta < fichas.size() && fichas.at(nHasta) == fichas.at(nHasta - 1) + 1)
            nHasta++;
        VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND numero BETWEEN ? AND ?"
                                                  " AND buffer IS NOT NULL ORDER BY numero"), {tabla.nTabla, fichas.at(i), fichas.at(nHasta - 1)});
        while (fila.next())
            toma(fila.value(0).toUInt(), fila.value(1).toByteArray());
        i = nHasta;
    }
}

void VCFichas::GetTiempos(VCTablaServidor const &tabla, qint32 &nCreada, qint32 &nModificada)
{
    nCreada = m_almacen.Valor(QStringLiteral("SELECT creada FROM tablas WHERE numero = ?"), {tabla.nTabla}).toInt();
    QMutexLocker cierre(&m_mutexModificadas);
    nModificada = m_modificadas.value(tabla.nTabla, nCreada);
}

QList<VCMapObjeto *> VCFichas::GetClavesRepetidas(VCTablaPtr const &pTabla, VCRegistro &registro)
{
    QList<VCMapObjeto *> indices;
    Guardada guardada(*this, pTabla, nullptr, {});
    VCReglasRegistro(pTabla->pTabla, guardada).ExisteEnIndicesClaveUnica(registro, indices);
    return indices;
}

void VCFichas::RecorreFichas(VCTablaServidor const &tabla, PorFicha const &toma)
{
    VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND buffer IS NOT NULL ORDER BY numero"),
                    {tabla.nTabla});
    while (fila.next())
        toma(fila.value(0).toUInt(), fila.value(1).toByteArray());
}

quint32 VCFichas::CuentaFichas(VCTablaServidor const &tabla)
{
    return m_almacen.Valor(QStringLiteral("SELECT count(*) FROM fichas WHERE tabla = ? AND buffer IS NOT NULL"), {tabla.nTabla}).toUInt();
}

quint32 VCFichas::GetSiguienteFicha(VCTablaServidor const &tabla)
{
    return m_almacen.Valor(QStringLiteral("SELECT siguiente FROM tablas WHERE numero = ?"), {tabla.nTabla}).toUInt();
}

QByteArray VCFichas::LeeContenido(QList<qint32> const &instancias, QString const &szReferencia)
{
    for (qint32 nInstancia : instancias) {
        const QVariant contenido = m_almacen.Valor(QStringLiteral("SELECT contenido FROM contenidos WHERE instancia = ? AND referencia = ?"),
                                                   {nInstancia, szReferencia});
        if (!contenido.isNull())
            return contenido.toByteArray();
    }
    return QByteArray();
}

QMap<QString, QList<quint32>> VCFichas::GetCambios(qint32 nInstancia, quint32 nDesde)
{
    QMap<QString, QList<quint32>> cambios;
    VCConsulta fila(m_almacen, QStringLiteral("SELECT t.nombre, f.numero FROM fichas f JOIN tablas t ON t.numero = f.tabla"
                                              " WHERE f.secuencia > ? AND t.instancia = ? ORDER BY f.tabla, f.numero"), {nDesde, nInstancia});
    while (fila.next())
        cambios[fila.value(0).toString()].append(fila.value(1).toUInt());
    return cambios;
}

// --- writing

unsigned short VCFichas::Ocupada(VCTransaccionPtr const &pTransaccion)
{
    if (pTransaccion->bPropia)
        return eFichaBloqueada;
    Deshace(pTransaccion, VCTransaccion::DeshechaPorBloqueo);
    return eTransaccionDeshechaPorBloqueo;
}

unsigned short VCFichas::Bloquea(VCTransaccionPtr const &pTransaccion, VCTablaServidor const &tabla, quint32 nFicha)
{
    return m_transacciones.Bloquea(pTransaccion, {tabla.nTabla, nFicha}) ? static_cast<unsigned short>(eBien) : Ocupada(pTransaccion);
}

// Brings the keys from the old buffer's to the new one's, and notes both sides.
void VCFichas::PonClaves(VCTransaccion const &transaccion, VCTablaServidor const &tabla, VCRegistro &registro, Cambio &cambio,
                         bool bHabia, bool bHay)
{
    for (int i = 0; i < tabla.indices.size(); i++) {
        const bool bCondicion = registro.HayCondicionParaIndexar(i);
        const bool bVieja = bHabia && (!bCondicion || registro.CumpleCondicionParaIndexar(i, true));
        const bool bNueva = bHay && (!bCondicion || registro.CumpleCondicionParaIndexar(i, false));
        int nViejas = 0, nNuevas = 0;
        if (bVieja && bNueva)
            registro.CalcularModClaves(i, &nViejas, &nNuevas);
        else if (bVieja)
            nViejas = registro.CalcularVieClaves(i);
        else if (bNueva)
            nNuevas = registro.CalcularClaves(i);
        const int nKeylen = registro.GetKeylenIndice(i);
        for (int n = 0; n < nViejas; n++)
            cambio.quitadas.append({tabla.indices.at(i), registro.GetVieKeydirArray(i)->GetEntrada(n).left(nKeylen)});
        for (int n = 0; n < nNuevas; n++)
            cambio.puestas.append({tabla.indices.at(i), registro.GetKeydirArray(i)->GetEntrada(n).left(nKeylen)});
        // Only a unique key can be missed by others: it waits for the end of the transaction.
        const bool bCede = !transaccion.bPropia && ::GetTipoIndice(tabla.pTabla, i) == EMITipoIndice::ClaveUnica;
        for (int n = cambio.quitadas.size() - nViejas; n < cambio.quitadas.size(); n++) {
            Cambio::Clave const &clave = cambio.quitadas.at(n);
            if (bCede)
                m_almacen.Haz(QStringLiteral("UPDATE claves SET cedida = ? WHERE indice = ? AND clave = ? AND ficha = ?"),
                                  {transaccion.nNumero, clave.nIndice, clave.clave, cambio.nFicha});
            else
                m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ? AND clave = ? AND ficha = ?"),
                                  {clave.nIndice, clave.clave, cambio.nFicha});
        }
    }
    for (Cambio::Clave const &clave : qAsConst(cambio.puestas))
        m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO claves VALUES (?, ?, ?, 0)"), {clave.nIndice, clave.clave, cambio.nFicha});
}

void VCFichas::Guarda(VCTransaccion &transaccion, VCTablaServidor const &tabla, Cambio const &cambio, QVariant const &buffer)
{
    m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO fichas VALUES (?, ?, ?, ?)"),
                      {tabla.nTabla, cambio.nFicha, buffer, SiguienteSecuencia()});
    {
        QMutexLocker cierre(&m_mutexModificadas);
        m_modificadas.insert(tabla.nTabla, qint32(VCSesiones::Ahora()));
    }
    if (!transaccion.bPropia)
        m_almacen.Haz(QStringLiteral("INSERT INTO deshacer (transaccion, tabla, ficha, buffer, quitadas, puestas) VALUES (?, ?, ?, ?, ?, ?)"),
                          {transaccion.nNumero, tabla.nTabla, cambio.nFicha, cambio.anterior, Cambio::Imagen(cambio.quitadas),
                           Cambio::Imagen(cambio.puestas)});
}

static QString NuevaReferencia(VCCampoObjeto const &campo)
{
    static const char aLetras[] = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";
    QString szReferencia;
    VCCampoObjeto::CalculaPrefijo(int(campo.GetTipo()), campo.GetFormatoImagen(), szReferencia);
    const QByteArray azar = AleatorioSeguro(5);
    for (char c : azar)
        szReferencia += QLatin1Char(aLetras[quint8(c) % 62]);
    return szReferencia;
}

// A new content gets a reference of its own: other records, and clients' caches, may hold the old one.
void VCFichas::PonContenidos(VCTablaServidor const &tabla, VCRegistro &registro, QList<qint32> const &instancias)
{
    for (int i = 0; i < NumeroCampos(tabla.pTabla); i++) {
        if (::GetTipoCampo(tabla.pTabla, i) != EMITipoCampo::Objeto)
            continue;
        VCCampoObjeto const *pCampo = registro.GetCampoObjeto(::GetCampo(tabla.pTabla, i)->GetIdentificador());
        QString szReferencia;
        QByteArray contenido;
        if (pCampo && pCampo->IsEmpty()) {
            registro.ClearCampo(i);
            continue;
        }
        if (pCampo) {
            contenido = pCampo->GetContenido().GetBytes();
            do {
                szReferencia = NuevaReferencia(*pCampo);
            } while (!LeeContenido({tabla.nInstancia}, szReferencia).isNull());
            registro.SetCampo(i, szReferencia);
        } else {
            // The reference of a record of another instance: its content is copied here.
            registro.GetCampo(i, szReferencia);
            if (szReferencia.isEmpty() || !LeeContenido({tabla.nInstancia}, szReferencia).isNull())
                continue;
            contenido = LeeContenido(instancias, szReferencia);
            if (contenido.isNull())
                continue;
        }
        m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO contenidos VALUES (?, ?, ?)"), {tabla.nInstancia, szReferencia, contenido});
    }
}

void VCFichas::Confirma(VCEscritura &escritura)
{
    escritura.Confirma();
    m_nConfirmada = m_nSecuencia;            // still this writer's turn
}

// One command in one SQL transaction. Nobody waits inside it: whoever meets a busy record or key starts again behind it.
unsigned short VCFichas::Escribe(VCTransaccionPtr const &pTransaccion, Respuesta const &responde, std::function<unsigned short()> const &haz)
{
    for (;;) {
        Obstaculo obstaculo {};
        try {
            VCEscritura escritura(m_almacen, pTransaccion->bPropia);
            const unsigned short nError = haz();
            if (nError == eBien) {
                responde();
                Confirma(escritura);
                pTransaccion->nOperaciones++;
            }
            return nError;
        } catch (Obstaculo const &hallado) {
            obstaculo = hallado;
        } catch (ECodigo eRechazo) {         // of a record written on the way
            return eRechazo;
        }
        const bool bLibre = obstaculo.nTransaccion != 0 ? m_transacciones.EsperaA(pTransaccion, obstaculo.nTransaccion)
                                                        : m_transacciones.Bloquea(pTransaccion, obstaculo.ficha);
        if (!bLibre)
            return Ocupada(pTransaccion);
    }
}

unsigned short VCFichas::Alta(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, VCRegistro &registro,
                              QList<qint32> const &instancias, Respuesta const &responde)
{
    VCTablaServidor const &tabla = *pTabla;
    if (!tabla.bSeEscribe)
        return eProcesoNoEjecutable;
    const QByteArray pedido = registro.GetBuffer();
    return Escribe(pTransaccion, responde, [&]() -> unsigned short {
        Guardada guardada(*this, pTabla, pTransaccion, instancias);
        registro.SetBuffer(pedido);
        registro.m_nPosicion = 0;
        if (const unsigned short nError = VCReglasRegistro(tabla.pTabla, guardada).CompruebaAlta(registro)) {
            if (guardada.m_nEspera != 0)
                throw Obstaculo {guardada.m_nEspera, {}};
            return nError;
        }
        PonContenidos(tabla, registro, instancias);
        Cambio cambio;
        cambio.nFicha = GetSiguienteFicha(tabla);        // never given twice, not even after an undone addition
        m_almacen.Haz(QStringLiteral("UPDATE tablas SET siguiente = siguiente + 1 WHERE numero = ?"), {tabla.nTabla});
        registro.m_nPosicion = cambio.nFicha;
        PonClaves(*pTransaccion, tabla, registro, cambio, false, true);
        Guarda(*pTransaccion, tabla, cambio, registro.GetBuffer());
        VCEnlacesRegistro(guardada).ActualizaMaestros(VCEnlacesRegistro::Alta, registro);
        m_transacciones.Anota(pTransaccion, {tabla.nTabla, cambio.nFicha});
        return eBien;
    });
}

unsigned short VCFichas::ModificaDentro(Guardada &guardada, VCRegistro &registro)
{
    VCTablaServidor const &tabla = *guardada.m_pTabla;
    if (!tabla.bSeEscribe)
        return eProcesoNoEjecutable;
    QByteArray guardado;
    if (!Lee(tabla, registro.m_nPosicion, guardado))
        return eFichaNoExiste;
    registro.SetBufferOnlyVie(guardado);                 // what is stored counts, not what the client once read
    bool bCambiaCodigo = false;
    if (const unsigned short nError = VCReglasRegistro(tabla.pTabla, guardada).CompruebaModificacion(registro, bCambiaCodigo)) {
        if (guardada.m_nEspera != 0)
            throw Obstaculo {guardada.m_nEspera, {}};
        return nError;
    }
    PonContenidos(tabla, registro, guardada.m_instancias);
    Cambio cambio;
    cambio.nFicha = registro.m_nPosicion;
    cambio.anterior = guardado;
    PonClaves(*guardada.m_pTransaccion, tabla, registro, cambio, true, true);
    Guarda(*guardada.m_pTransaccion, tabla, cambio, registro.GetBuffer());
    VCEnlacesRegistro enlaces(guardada);
    enlaces.ActualizaMaestros(VCEnlacesRegistro::Modificacion, registro);
    if (bCambiaCodigo)
        enlaces.TrasladaPlurales(registro);
    if (Lee(tabla, registro.m_nPosicion, guardado))      // a record may be its own master
        registro.SetBufferOnlyNew(guardado);
    return eBien;
}

unsigned short VCFichas::Modifica(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, VCRegistro &registro,
                                  QList<qint32> const &instancias, Respuesta const &responde)
{
    if (const unsigned short nError = Bloquea(pTransaccion, *pTabla, registro.m_nPosicion))
        return nError;
    const QByteArray pedido = registro.GetBuffer();
    return Escribe(pTransaccion, responde, [&] {
        Guardada guardada(*this, pTabla, pTransaccion, instancias);
        registro.SetBufferOnlyNew(pedido);
        return ModificaDentro(guardada, registro);
    });
}

unsigned short VCFichas::Baja(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, quint32 nFicha, bool bActualiza,
                              Respuesta const &responde)
{
    VCTablaServidor const &tabla = *pTabla;
    if (!tabla.bSeEscribe)
        return eProcesoNoEjecutable;
    if (const unsigned short nError = Bloquea(pTransaccion, tabla, nFicha))
        return nError;
    return Escribe(pTransaccion, responde, [&]() -> unsigned short {
        QByteArray guardado;
        if (!Lee(tabla, nFicha, guardado))
            return eFichaNoExiste;
        VCRegistro registro(tabla.pTabla);
        registro.SetBuffer(guardado);
        registro.m_nPosicion = nFicha;
        Guardada guardada(*this, pTabla, pTransaccion, {});
        VCEnlacesRegistro enlaces(guardada);
        if (enlaces.TienePlurales(registro))
            return eFichaConPlurales;
        Cambio cambio;
        cambio.nFicha = nFicha;
        cambio.anterior = guardado;
        PonClaves(*pTransaccion, tabla, registro, cambio, true, false);
        Guarda(*pTransaccion, tabla, cambio, QVariant());
        if (bActualiza)
            enlaces.ActualizaMaestros(VCEnlacesRegistro::Baja, registro);
        return eBien;
    });
}

// --- other tables, written on the way

bool VCFichas::Guardada::Lee(VCRegistro &registro, bool bBloquea)
{
    const VCFichaID ficha(m_pTabla->nTabla, registro.m_nPosicion);
    if (bBloquea && !m_fichas.m_transacciones.IntentaBloquear(m_pTransaccion, ficha))
        throw Obstaculo {0, ficha};
    QByteArray buffer;
    if (!m_fichas.Lee(*m_pTabla, registro.m_nPosicion, buffer))
        return false;
    registro.SetBuffer(buffer);
    return true;
}

// A total that can't be stored must not be lost in silence: its detail is refused with it.
void VCFichas::Guardada::Modifica(VCRegistro &registro)
{
    if (const unsigned short nError = m_fichas.ModificaDentro(*this, registro))
        throw ECodigo(nError);
}

void VCFichas::Guardada::Traslada(VCRegistro &registro)
{
    if (!m_pTabla->bSeEscribe)
        throw eProcesoNoEjecutable;
    Cambio cambio;
    cambio.nFicha = registro.m_nPosicion;
    cambio.anterior = registro.GetBufferViejo();
    m_fichas.PonClaves(*m_pTransaccion, *m_pTabla, registro, cambio, true, true);
    m_fichas.Guarda(*m_pTransaccion, *m_pTabla, cambio, registro.GetBuffer());
    VCRegistro viejo(m_pTabla->pTabla);
    viejo.SetBuffer(registro.GetBufferViejo());
    VCReglasRegistro reglas(m_pTabla->pTabla, *this);
    if (reglas.GetClaveCodigo(viejo) != reglas.GetClaveCodigo(registro))         // a sub-master, with records of its own
        VCEnlacesRegistro(*this).TrasladaPlurales(registro);
}

QList<unsigned int> VCFichas::Guardada::GetFichasParte(int nIndice, QByteArray const &comienzo)
{
    QList<unsigned int> fichas;
    m_fichas.RecorreClaves(*m_pTabla, nIndice, comienzo, comienzo + QByteArray(1024, '\xFF'),
                           [&fichas](QByteArray const &, quint32 nFicha) { fichas.append(nFicha); });
    return fichas;
}

QString VCFichas::Guardada::PartirTabla(VCIdentificadorRef const &ref, VCIdentificadorPrimario &idTabla) const
{
    QString szCaja;
    ref.Partir(szCaja, idTabla);
    return szCaja.isEmpty() ? m_fichas.m_servidor.GetCatalogo()->m_instancias.value(m_pTabla->nInstancia).szCaja : szCaja;
}

VCTablaGuardada::Ptr VCFichas::Guardada::Otra(VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &idTabla) const
{
    const VCTablaPtr pTabla = instancia.nCodigo != 0 ? m_fichas.GetTabla(instancia, idTabla.GetTexto()) : nullptr;
    return pTabla ? std::make_shared<Guardada>(m_fichas, pTabla, m_pTransaccion, m_instancias) : nullptr;
}

VCTablaGuardada::Ptr VCFichas::Guardada::GetEnlazada(VCIdentificadorRef const &ref)
{
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_fichas.m_servidor.GetCatalogo();
    const VCInstanciaServidor propia = pCatalogo->m_instancias.value(m_pTabla->nInstancia);
    VCIdentificadorPrimario idTabla;
    const QString szCaja = PartirTabla(ref, idTabla);
    return Otra(szCaja == propia.szCaja ? propia : pCatalogo->m_instancias.value(qint32(propia.herencias.value(szCaja))), idTabla);
}

// In every instance that works with this one.
QList<VCTablaGuardada::Ptr> VCFichas::Guardada::GetPlurales(VCIdentificadorRef const &ref)
{
    QList<Ptr> tablas;
    VCIdentificadorPrimario idTabla;
    const QString szCaja = PartirTabla(ref, idTabla);
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_fichas.m_servidor.GetCatalogo();
    for (VCInstanciaServidor const &instancia : pCatalogo->m_instancias) {
        const bool bConecta = instancia.nCodigo == m_pTabla->nInstancia || instancia.herencias.values().contains(quint32(m_pTabla->nInstancia));
        if (bConecta && instancia.szCaja == szCaja) {
            if (const Ptr pTabla = Otra(instancia, idTabla))
                tablas.append(pTabla);
        }
    }
    return tablas;
}

// --- the end of a transaction

unsigned short VCFichas::Finaliza(VCTransaccionPtr const &pTransaccion)
{
    if (!pTransaccion->bPropia && pTransaccion->nOperaciones > 0) {
        VCEscritura escritura(m_almacen, true);
        m_almacen.Ejecuta(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ?"), {pTransaccion->nNumero});
        m_almacen.Ejecuta(QStringLiteral("DELETE FROM claves WHERE cedida = ? AND cedida <> 0"), {pTransaccion->nNumero});
        m_almacen.Haz(QStringLiteral("INSERT INTO terminadas VALUES (?, ?)"), {pTransaccion->nNumero, pTransaccion->nFamilia});
        escritura.Confirma();
    }
    m_transacciones.Termina(pTransaccion, VCTransaccion::Finalizada);
    return eBien;
}

// Backwards: each write gives the record and its keys back as it found them. Others hear of it as of any change.
void VCFichas::DeshaceEnBase(quint32 nTransaccion)
{
    VCEscritura escritura(m_almacen, false);
    QSqlQuery fila = m_almacen.Ejecuta(QStringLiteral("SELECT tabla, ficha, buffer, quitadas, puestas FROM deshacer WHERE transaccion = ?"
                                                      " ORDER BY orden DESC"), {nTransaccion});
    while (fila.next()) {
        const quint32 nFicha = fila.value(1).toUInt();
        const QList<Cambio::Clave> puestas = Cambio::Lee(fila.value(4).toByteArray());
        for (Cambio::Clave const &clave : puestas)
            m_almacen.Haz(QStringLiteral("DELETE FROM claves WHERE indice = ? AND clave = ? AND ficha = ?"), {clave.nIndice, clave.clave, nFicha});
        const QList<Cambio::Clave> quitadas = Cambio::Lee(fila.value(3).toByteArray());
        for (Cambio::Clave const &clave : quitadas)
            m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO claves VALUES (?, ?, ?, 0)"), {clave.nIndice, clave.clave, nFicha});
        m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO fichas VALUES (?, ?, ?, ?)"),
                          {fila.value(0), nFicha, fila.isNull(2) ? QVariant() : fila.value(2), SiguienteSecuencia()});
    }
    fila.finish();
    m_almacen.Ejecuta(QStringLiteral("DELETE FROM deshacer WHERE transaccion = ?"), {nTransaccion});
    Confirma(escritura);
}

void VCFichas::Deshace(VCTransaccionPtr const &pTransaccion, VCTransaccion::EFin eFin, bool bSinAviso)
{
    const bool bEscrita = pTransaccion->nOperaciones > 0;
    if (bEscrita && !pTransaccion->bPropia)
        DeshaceEnBase(pTransaccion->nNumero);
    pTransaccion->nOperaciones = 0;
    m_transacciones.Termina(pTransaccion, eFin, bEscrita || bSinAviso);
}

bool VCFichas::DeshaceCallada(VCTransaccionPtr const &pTransaccion, int nSegundos)
{
    if (!pTransaccion->uso.tryLock())        // a command is working in it
        return false;
    const auto suelta = qScopeGuard([&] { pTransaccion->uso.unlock(); });
    if (pTransaccion->eFin == VCTransaccion::Abierta && m_servidor.m_sesiones.GetSilencio(pTransaccion->nFamilia) >= nSegundos)
        Deshace(pTransaccion, VCTransaccion::Deshecha);
    return pTransaccion->eFin != VCTransaccion::Abierta;
}

void VCFichas::Recupera()
{
    QList<quint32> abiertas;
    QSqlQuery fila = m_almacen.Ejecuta(QStringLiteral("SELECT DISTINCT transaccion FROM deshacer ORDER BY transaccion DESC"));
    while (fila.next())
        abiertas.append(fila.value(0).toUInt());
    fila.finish();
    for (quint32 nTransaccion : qAsConst(abiertas))
        DeshaceEnBase(nTransaccion);
    // A commit comes again within minutes, or never.
    m_almacen.Ejecuta(QStringLiteral("DELETE FROM terminadas WHERE transaccion < (SELECT max(transaccion) - 100000 FROM terminadas)"));
}

void VCFichas::QuitaInstancia(VCAlmacen &almacen, qint32 nInstancia)
{
    for (const char *pszSQL : {"DELETE FROM claves WHERE indice IN (SELECT i.numero FROM indices i JOIN tablas t ON t.numero = i.tabla WHERE t.instancia = ?)",
                               "DELETE FROM indices WHERE tabla IN (SELECT numero FROM tablas WHERE instancia = ?)",
                               "DELETE FROM fichas WHERE tabla IN (SELECT numero FROM tablas WHERE instancia = ?)",
                               "DELETE FROM tablas WHERE instancia = ?", "DELETE FROM contenidos WHERE instancia = ?",
                               "DELETE FROM variables WHERE instancia = ?"})
        almacen.Ejecuta(QLatin1String(pszSQL), {nInstancia});
}
