#include "catalogue/dictionary/tabla.h"
#include "processes/records/vcregistro.h"
#include "vccambioficha.h"
#include "vccatalogo.h"
#include "vcfichas.h"
#include "vcservidor.h"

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
    quint32 GetPropia() const { return m_pTransaccion && !m_pTransaccion->bPropia ? m_pTransaccion->nNumero : 0xFFFFFFFF; }
    Ptr Otra(VCInstanciaServidor const &instancia, VCIdentificadorPrimario const &idTabla) const;
    QString PartirTabla(VCIdentificadorRef const &ref, VCIdentificadorPrimario &idTabla) const;           // answers the box
};

unsigned int VCFichas::Guardada::BusKeyCual(EModo eModo, int nIndice, QByteArray const &clave, QByteArray *pHallada)
{
    QVariantList valores {m_pTabla->indices.at(nIndice).nNumero, GetPropia()};
    if (eModo < Primera)
        valores.append(clave);
    VCConsulta fila(m_fichas.m_almacen, QStringLiteral("SELECT clave, ficha, cedida FROM claves WHERE indice = ? AND cedida <> ? ")
                                            + CondicionClaves(eModo), valores);
    if (!fila.next())
        return 0;
    if (fila.value(2).toUInt() != 0 && eModo == Igual)
        m_nEspera = fila.value(2).toUInt();
    if (pHallada)
        *pHallada = fila.value(0).toByteArray();
    return fila.value(1).toUInt();
}

QList<VCMapObjeto *> VCFichas::GetClavesRepetidas(VCTablaPtr const &pTabla, VCRegistro &registro)
{
    QList<VCMapObjeto *> indices;
    Guardada guardada(*this, pTabla, nullptr, {});
    VCReglasRegistro(pTabla->pTabla, guardada).ExisteEnIndicesClaveUnica(registro, indices);
    return indices;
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

// Whoever was waited for may have changed the key: what counts is the search with the record in hand.
unsigned short VCFichas::BuscaYBloquea(VCTransaccionPtr const &pTransaccion, VCTablaPtr const &pTabla, int nIndice,
                                       VCClavesGuardadas::EModo eModo, QByteArray const &clave, quint32 &nFicha)
{
    Guardada guardada(*this, pTabla, pTransaccion, {});
    for (quint32 nTomada = 0;;) {
        nFicha = guardada.BusKeyCual(eModo, nIndice, clave, nullptr);
        const VCFichaID ficha(pTabla->nTabla, nFicha);
        if (nTomada != 0 && nTomada != nFicha)
            m_transacciones.Suelta(pTransaccion, {pTabla->nTabla, nTomada});
        if (nFicha == 0)
            return eFichaNoExiste;
        if (m_transacciones.Tiene(pTransaccion, ficha))
            return eBien;
        if (const unsigned short nError = Bloquea(pTransaccion, *pTabla, nFicha))    // that of a given-up key is held, too
            return nError;
        nTomada = nFicha;
    }
}

void VCFichas::PonFicha(quint32 nTabla, quint32 nFicha, QByteArray const &buffer)
{
    m_almacen.Haz(QStringLiteral("INSERT INTO fichas VALUES (?, ?, ?, ?)"
                                 " ON CONFLICT DO UPDATE SET buffer = excluded.buffer, secuencia = excluded.secuencia"),
                  {nTabla, nFicha, VCCambioFicha::Columna(buffer), ++m_nSecuencia});
    QMutexLocker cierre(&m_mutexModificadas);
    m_modificadas.insert(nTabla, qint32(VCSesiones::Ahora()));
}

// The record with its keys, and the way back.
void VCFichas::Guarda(VCTransaccion const &transaccion, VCTablaServidor const &tabla, quint32 nFicha, QByteArray const &anterior,
                      QByteArray const &buffer)
{
    VCCambioFicha cambio {tabla.nTabla, nFicha, anterior, {}, {}};
    PonClaves(transaccion, tabla, cambio, buffer);
    PonFicha(tabla.nTabla, nFicha, buffer);
    AnotaSueltos(tabla.nInstancia, GetReferencias(tabla.pTabla, anterior), GetReferencias(tabla.pTabla, buffer));
    if (!transaccion.bPropia)
        m_almacen.Haz(QStringLiteral("INSERT INTO deshacer VALUES (?, ?, ?, ?, ?, ?, ?)"),
                      {transaccion.nNumero, m_nSecuencia, tabla.nTabla, nFicha, VCCambioFicha::Columna(anterior),
                       VCCambioFicha::Imagen(cambio.quitadas), VCCambioFicha::Imagen(cambio.puestas)});
}

void VCFichas::Confirma(VCEscritura &escritura)
{
    const quint32 nSecuencia = m_nSecuencia;             // while it is this writer's turn
    escritura.Confirma();
    for (quint32 nVista = m_nConfirmada; nVista < nSecuencia && !m_nConfirmada.compare_exchange_weak(nVista, nSecuencia);) { }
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
        registro.m_nPosicion = GetSiguienteFicha(tabla); // never given twice, not even after an undone addition
        m_almacen.Haz(QStringLiteral("UPDATE tablas SET siguiente = siguiente + 1 WHERE numero = ?"), {tabla.nTabla});
        Guarda(*pTransaccion, tabla, registro.m_nPosicion, QByteArray(), registro.GetBuffer());
        VCEnlacesRegistro(guardada).ActualizaMaestros(VCEnlacesRegistro::Alta, registro);
        m_transacciones.Anota(pTransaccion, {tabla.nTabla, registro.m_nPosicion});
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
    Guarda(*guardada.m_pTransaccion, tabla, registro.m_nPosicion, guardado, registro.GetBuffer());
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
        Guarda(*pTransaccion, tabla, nFicha, guardado, QByteArray());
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
    m_fichas.Guarda(*m_pTransaccion, *m_pTabla, registro.m_nPosicion, registro.GetBufferViejo(), registro.GetBuffer());
    VCRegistro viejo(m_pTabla->pTabla);
    viejo.SetBuffer(registro.GetBufferViejo());
    VCReglasRegistro reglas(m_pTabla->pTabla, *this);
    if (reglas.GetClaveCodigo(viejo) != reglas.GetClaveCodigo(registro))         // a sub-master, with records of its own
        VCEnlacesRegistro(*this).TrasladaPlurales(registro);
}

// A detail that another transaction has deleted or moved away may come back. Alone it makes its master busy; among others
// it counts as one of them, and whoever wants to change it finds it locked.
QList<unsigned int> VCFichas::Guardada::GetFichasParte(int nIndice, QByteArray const &comienzo)
{
    QList<unsigned int> fichas;
    quint32 nCede = 0;
    bool bVivas = false;
    VCConsulta fila(m_fichas.m_almacen, QStringLiteral("SELECT ficha, cedida FROM claves WHERE indice = ? AND cedida <> ?"
                                                       " AND clave BETWEEN ? AND ? ORDER BY clave, ficha"),
                    {m_pTabla->indices.at(nIndice).nNumero, GetPropia(), comienzo, QByteArray(comienzo + QByteArray(1024, '\xFF'))});
    while (fila.next()) {
        fichas.append(fila.value(0).toUInt());
        nCede = fila.value(1).toUInt();
        bVivas = bVivas || nCede == 0;
    }
    if (!bVivas && nCede != 0)
        throw Obstaculo {nCede, {}};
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
