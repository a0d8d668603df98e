#include "vcversiones.h"
#include "boxes/vcmapcajaaplicacion.h"
#include "boxes/vcmapcajadatos.h"
#include "boxes/registry/vcmapestibador.h"
#include "catalogue/dictionary/campo.h"
#include "catalogue/integration/ficheroadjunto.h"
#include "catalogue/dictionary/formatotabla.h"
#include "catalogue/dictionary/indice.h"
#include "catalogue/dictionary/tabla.h"
#include "ficheros.h"
#include "model/records/vckeydirarray.h"
#include "processes/records/vcregistro.h"
#include "protocol/cargaskrtl.h"
#include "services/vcsitio.h"
#include "vcservidor.h"
#include <QScopeGuard>

static constexpr qint64 nSegundosCallada = 60;           // a program that is alive says something every twelve
static constexpr qint64 nSegundosOlvidada = 180;

// Instances that inherit one another, directly or through others, change version together.
QSet<qint32> VCVersiones::GetConectadas(VCCatalogo const &catalogo, qint32 nCodigo) const
{
    QSet<qint32> codigos {nCodigo};
    for (int nAntes = 0; nAntes != codigos.size();) {
        nAntes = codigos.size();
        for (VCInstanciaServidor const &instancia : catalogo.m_instancias) {
            for (quint32 nHeredada : instancia.herencias) {
                if (codigos.contains(instancia.nCodigo) || codigos.contains(qint32(nHeredada)))
                    codigos << instancia.nCodigo << qint32(nHeredada);
            }
        }
    }
    return codigos;
}

bool VCVersiones::EstaLibre(QSet<qint32> const &codigos) const
{
    const QList<VCSesionPtr> sesiones = m_servidor.m_sesiones.GetTodas();
    for (VCSesionPtr const &pSesion : sesiones) {
        if (pSesion->nInstancia == 0 || !codigos.contains(pSesion->nInstancia))
            continue;
        if (m_servidor.m_sesiones.GetSilencio(pSesion->nFamilia) < nSegundosCallada
            && VCSesiones::Ahora() - pSesion->nUso < nSegundosOlvidada) {
            m_servidor.EscribeLog(QStringLiteral("a new version waits for session %1\n").arg(pSesion->nNumero).toUtf8());
            return false;
        }
    }
    for (VCSesionPtr const &pSesion : sesiones) {        // their programs have died, or hold an older version
        if (pSesion->nInstancia != 0 && codigos.contains(pSesion->nInstancia))
            m_servidor.TerminaSesion(pSesion);
    }
    // A transaction that is still open could not be undone in records of another layout.
    for (qint32 nCodigo : codigos) {
        if (!m_servidor.m_almacen.Valor(QStringLiteral("SELECT d.orden FROM deshacer d JOIN tablas t ON t.numero = d.tabla"
                                                       " WHERE t.instancia = ? LIMIT 1"), {nCodigo}).isNull())
            return false;
    }
    return true;
}

// --- the running boxes in the library's registry: formulas and keys need them with all they inherit

bool VCVersiones::EscribeEnSitio(QString const &szCaja, QByteArray const &imagen) const
{
    QString szPath;
    m_pSitio->GetPathLocal(szPath);
    return EscribeFichero(szPath + szCaja, imagen);
}

bool VCVersiones::CargaTodas(QString &szError)
{
    m_pSitio = GetEstibador()->GetSitioLocal(QStringLiteral("running"));
    if (!m_pSitio)
        m_pSitio = GetEstibador()->NewSitioLocal(QStringLiteral("running"), false, QString());
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_servidor.GetCatalogo();
    for (VCInstanciaServidor const &instancia : pCatalogo->m_instancias) {
        const QByteArray imagen = m_servidor.m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {instancia.szCaja}).toByteArray();
        if (!m_pSitio || !EscribeEnSitio(instancia.szCaja, imagen)) {
            szError = QStringLiteral("%1 can't be written").arg(instancia.szCaja);
            return false;
        }
    }
    for (VCInstanciaServidor const &instancia : pCatalogo->m_instancias)
        CargaEnRegistro(instancia);
    GetEstibador()->ReinitHistoricos();      // which no file holds: without them masters with details could be deleted
    return true;
}

VCMapCaja *VCVersiones::CargaEnRegistro(VCInstanciaServidor const &instancia) const
{
    if (instancia.bAplicacion)
        return GetEstibador()->LoadCajaAplicacion(m_pSitio, instancia.szCaja, instancia.szNombre, nullptr);
    return GetEstibador()->LoadCajaDatos(m_pSitio, instancia.szCaja, instancia.szNombre, nullptr);
}

// --- a new version

// All records of a table, a thousand at a time: a reader that stays open would hold up the writes in between.
template <typename Toma> static void PorVeces(VCAlmacen &almacen, quint32 nTabla, Toma toma)
{
    static constexpr int nPorVez = 1000;
    for (quint32 nDesde = 0;;) {
        QList<QPair<quint32, QByteArray>> fichas;
        {
            VCConsulta fila(almacen, QStringLiteral("SELECT numero, buffer FROM fichas WHERE tabla = ? AND numero > ? AND buffer IS NOT NULL"
                                                    " ORDER BY numero LIMIT %1").arg(nPorVez), {nTabla, nDesde});
            while (fila.next())
                fichas.append({fila.value(0).toUInt(), fila.value(1).toByteArray()});
        }
        for (auto const &ficha : qAsConst(fichas))
            toma(ficha.first, ficha.second);
        if (fichas.size() < nPorVez)
            return;
        nDesde = fichas.last().first;
    }
}

// Where each field of the new table comes from: the same identifier, else a vanished field of that place and format,
// which has been renamed.
static void Corresponde(VCMapObjeto const *pVieja, VCMapObjeto const *pNueva, QList<int> &campos, QList<bool> &enBruto)
{
    VCFormatoTabla const &vieja = VCFormatoTabla::De(pVieja);
    VCFormatoTabla const &nueva = VCFormatoTabla::De(pNueva);
    const auto igual = [](VCFormatoCampo const &a, VCFormatoCampo const &b) {
        return a.eTipo == b.eTipo && a.nLongitud == b.nLongitud && a.nDecimales == b.nDecimales && a.bSigno == b.bSigno;
    };
    for (int i = 0; i < nueva.m_campos.size(); i++) {
        int nCampo = vieja.GetNumeroCampo(::GetCampo(pNueva, i)->GetIdentificador());
        if (nCampo < 0 && i < vieja.m_campos.size() && nueva.GetNumeroCampo(::GetCampo(pVieja, i)->GetIdentificador()) < 0
            && igual(vieja.GetCampo(i), nueva.GetCampo(i)))
            nCampo = i;
        campos.append(nCampo);
        enBruto.append(nCampo >= 0 && igual(vieja.GetCampo(nCampo), nueva.GetCampo(i)));
    }
}

void VCVersiones::PasaFichas(VCInstanciaServidor const &instancia, QByteArray const &imagen, QSet<QString> &cambiadas)
{
    VCMapCaja const *pVieja = GetEstibador()->GetCaja(instancia.szCaja);
    VCMapCajaDatos nueva;
    QList<VCMapObjeto const *> tablas;
    if (!pVieja || !LeeImagenKrtl(imagen, nueva))
        return;
    nueva.GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    VCAlmacen &almacen = m_servidor.m_almacen;
    for (VCMapObjeto const *pNueva : qAsConst(tablas)) {
        const QString szTabla = pNueva->GetIdentificador().GetTexto();
        VCMapObjeto const *pTabla = pVieja->GetObjeto(EMITipoMapObjeto::Tabla, pNueva->GetIdentificador());
        const QVariant numero = almacen.Valor(QStringLiteral("SELECT numero FROM tablas WHERE instancia = ? AND nombre = ?"),
                                              {instancia.nCodigo, szTabla});
        if (!pTabla || numero.isNull() || ImagenKrtl(*pTabla) == ImagenKrtl(*pNueva))
            continue;
        cambiadas.insert(szTabla);
        QList<int> campos;
        QList<bool> enBruto;
        Corresponde(pTabla, pNueva, campos, enBruto);
        VCRegistro antes(pTabla);
        VCRegistro despues(pNueva);
        PorVeces(almacen, numero.toUInt(), [&](quint32 nFicha, QByteArray const &buffer) {
            antes.SetBuffer(buffer);
            despues.Init(true);
            despues.AtrapaDeOtroRegistro(&antes, campos, enBruto, {});
            almacen.Haz(QStringLiteral("UPDATE fichas SET buffer = ? WHERE tabla = ? AND numero = ?"), {despues.GetBuffer(), numero, nFicha});
        });
    }
}

void VCVersiones::RehazClaves(VCInstanciaServidor const &instancia, QSet<QString> const &cambiadas)
{
    VCAlmacen &almacen = m_servidor.m_almacen;
    for (QString const &szTabla : cambiadas) {
        VCMapObjeto const *pTabla = GetEstibador()->GetCaja(instancia.szCaja)->GetObjeto(EMITipoMapObjeto::Tabla, VCIdentificadorPrimario(szTabla));
        const quint32 nTabla = m_servidor.m_fichas.NumeroDeFila("tablas", "instancia", instancia.nCodigo, szTabla);
        almacen.Ejecuta(QStringLiteral("DELETE FROM claves WHERE indice IN (SELECT numero FROM indices WHERE tabla = ?)"), {nTabla});
        VCRegistro registro(pTabla);
        QVector<quint32> indices;
        for (int i = 0; i < NumeroIndices(pTabla); i++)
            indices.append(m_servidor.m_fichas.NumeroDeFila("indices", "tabla", nTabla, ::GetIndice(pTabla, i)->GetIdentificador().GetTexto()));
        PorVeces(almacen, nTabla, [&](quint32 nFicha, QByteArray const &buffer) {
            registro.SetBuffer(buffer);
            registro.m_nPosicion = nFicha;
            for (int i = 0; i < indices.size(); i++) {
                if (registro.HayCondicionParaIndexar(i) && !registro.CumpleCondicionParaIndexar(i, false))
                    continue;
                const int nClaves = registro.CalcularClaves(i);
                for (int n = 0; n < nClaves; n++)
                    almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO claves VALUES (?, ?, ?, 0)"),
                                {indices.at(i), registro.GetKeydirArray(i)->GetEntrada(n).left(registro.GetKeylenIndice(i)), nFicha});
            }
        });
    }
}

// Contents of object fields that no record refers to any more. While others work they must stay: a client may still have
// an older record.
void VCVersiones::QuitaContenidos(VCInstanciaServidor const &instancia)
{
    VCAlmacen &almacen = m_servidor.m_almacen;
    QSet<QString> vivas;
    QList<VCMapObjeto const *> tablas;
    VCMapCaja const *pCaja = GetEstibador()->GetCaja(instancia.szCaja);
    if (!pCaja)
        return;
    pCaja->GetObjetos(EMITipoMapObjeto::Tabla, tablas);
    for (VCMapObjeto const *pTabla : qAsConst(tablas)) {
        QList<int> campos;
        for (int i = 0; i < NumeroCampos(pTabla); i++) {
            if (GetTipoCampo(pTabla, i) == EMITipoCampo::Objeto)
                campos.append(i);
        }
        if (campos.isEmpty())
            continue;
        const quint32 nTabla = m_servidor.m_fichas.NumeroDeFila("tablas", "instancia", instancia.nCodigo, pTabla->GetIdentificador().GetTexto());
        VCRegistro registro(pTabla);
        PorVeces(almacen, nTabla, [&](quint32, QByteArray const &buffer) {
            registro.SetBuffer(buffer);
            for (int nCampo : qAsConst(campos)) {
                QString szReferencia;
                registro.GetCampo(nCampo, szReferencia);
                vivas.insert(szReferencia);
            }
        });
    }
    QStringList muertas;
    {
        VCConsulta fila(almacen, QStringLiteral("SELECT referencia FROM contenidos WHERE instancia = ?"), {instancia.nCodigo});
        while (fila.next()) {
            if (!vivas.contains(fila.value(0).toString()))
                muertas.append(fila.value(0).toString());
        }
    }
    for (QString const &szReferencia : qAsConst(muertas))
        almacen.Haz(QStringLiteral("DELETE FROM contenidos WHERE instancia = ? AND referencia = ?"), {instancia.nCodigo, szReferencia});
}

void VCVersiones::TomaNuevas(VCCatalogo const &catalogo, qint32 nCodigo)
{
    const QSet<qint32> codigos = GetConectadas(catalogo, nCodigo);
    QMap<qint32, QByteArray> nuevas;
    for (qint32 nConectada : codigos) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(nConectada);
        QByteArray imagen;
        VCCabeceraCaja cabecera;
        if (!m_servidor.m_soluciones.LeeCaja(instancia.szSolucion, instancia.szCaja, imagen) || !cabecera.Lee(imagen))
            continue;
        const VersionPtr pActual = Lee(instancia.szCaja);
        if (!pActual || pActual->nHistoria != cabecera.nHistoria)
            nuevas.insert(nConectada, imagen);
    }
    if (nuevas.isEmpty() || !EstaLibre(codigos))
        return;

    // Alone: every other run command holds the other side of this lock.
    QWriteLocker solo(&m_servidor.m_cerrojoVersiones);
    VCAlmacen &almacen = m_servidor.m_almacen;
    const QString szCopia = almacen.GetSenda(QStringLiteral("server-before.db"));
    QFile::remove(szCopia);
    almacen.Ejecuta(QStringLiteral("VACUUM INTO ?"), {szCopia});

    QMap<qint32, QByteArray> anteriores;
    auto vuelve = qScopeGuard([&] {          // the database undoes itself; the registry goes back to what it says
        for (auto it = anteriores.cbegin(); it != anteriores.cend(); ++it) {
            const QString szCaja = catalogo.m_instancias.value(it.key()).szCaja;
            EscribeEnSitio(szCaja, it.value());
            if (VCMapCaja *pCaja = GetEstibador()->GetCaja(szCaja))
                GetEstibador()->ReloadCaja(pCaja);
        }
        GetEstibador()->ReinitHistoricos();
        m_servidor.m_fichas.OlvidaTablas();
    });
    VCEscritura escritura(almacen);
    QMap<qint32, QSet<QString>> cambiadas;
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(it.key());
        anteriores.insert(it.key(), almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {instancia.szCaja}).toByteArray());
        if (!instancia.bAplicacion)
            PasaFichas(instancia, it.value(), cambiadas[it.key()]);
        almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO cajas VALUES (?, ?)"), {instancia.szCaja, it.value()});
    }
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it) {
        const VCInstanciaServidor instancia = catalogo.m_instancias.value(it.key());
        if (!EscribeEnSitio(instancia.szCaja, it.value()))
            throw VCErrorAlmacen(QStringLiteral("%1 can't be written").arg(instancia.szCaja));
        if (VCMapCaja *pCaja = GetEstibador()->GetCaja(instancia.szCaja))
            GetEstibador()->ReloadCaja(pCaja);
        else
            CargaEnRegistro(instancia);
    }
    GetEstibador()->ReinitHistoricos();
    m_servidor.m_fichas.OlvidaTablas();
    for (auto it = cambiadas.cbegin(); it != cambiadas.cend(); ++it)
        RehazClaves(catalogo.m_instancias.value(it.key()), it.value());
    for (qint32 nConectada : codigos) {
        if (!catalogo.m_instancias.value(nConectada).bAplicacion)
            QuitaContenidos(catalogo.m_instancias.value(nConectada));
    }
    escritura.Confirma();
    vuelve.dismiss();
    for (auto it = nuevas.cbegin(); it != nuevas.cend(); ++it)
        m_versiones.remove(catalogo.m_instancias.value(it.key()).szCaja);
}

VCVersiones::VersionPtr VCVersiones::Lee(QString const &szCaja) const
{
    if (const VersionPtr pVersion = m_versiones.value(szCaja))
        return pVersion;
    const QByteArray imagen = m_servidor.m_almacen.Valor(QStringLiteral("SELECT bytes FROM cajas WHERE caja = ?"), {szCaja}).toByteArray();
    std::unique_ptr<VCMapCaja> pCaja;
    if (VCMapCaja::GetTipoCajaFromID(szCaja) == VCMapCaja::CajaDatos)
        pCaja = std::make_unique<VCMapCajaDatos>();
    else
        pCaja = std::make_unique<VCMapCajaAplicacion>();
    if (!LeeImagenKrtl(imagen, *pCaja))
        return nullptr;
    auto pVersion = std::make_shared<Version>();
    pVersion->nHistoria = pCaja->m_nHistoria;
    pVersion->heredadas = pCaja->m_aIDCajasHeredadas;
    pVersion->comprimida = ComprimeKrtl(imagen);
    QList<VCMapObjeto const *> objetos;
    pCaja->GetObjetos(EMITipoMapObjeto::FicheroAdjunto, objetos);
    for (VCMapObjeto const *pObjeto : qAsConst(objetos))
        pVersion->adjuntos.append({GetFileNameFicheroAdjunto(pObjeto), *static_cast<qint16 const *>(pObjeto->GetDataPropiedad(1))});
    return pVersion;
}

VCVersiones::VersionPtr VCVersiones::Abre(VCCatalogo const &catalogo, VCInstanciaServidor const &instancia)
{
    QMutexLocker turno(&m_mutex);
    TomaNuevas(catalogo, instancia.nCodigo);
    const VersionPtr pVersion = Lee(instancia.szCaja);
    if (pVersion)
        m_versiones.insert(instancia.szCaja, pVersion);
    if (!GetEstibador()->GetCaja(instancia.szCaja)) {    // deployed since the start
        QWriteLocker solo(&m_servidor.m_cerrojoVersiones);
        QString szError;
        CargaTodas(szError);
        m_servidor.m_fichas.OlvidaTablas();
    }
    return pVersion;
}
