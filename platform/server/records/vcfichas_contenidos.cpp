#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "model/values/vccampoobjeto.h"
#include "protocol/cargaskrtl.h"
#include "records/codecscampo.h"
#include "records/vcregistro.h"
#include "runs/vcejecucion.h"
#include "vcacceso.h"
#include "vcfichas.h"
#include "vcservidor.h"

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
void VCFichas::PonContenidos(VCTablaServidor const &tabla, VCRegistro &registro, VCEjecucion &ejecucion)
{
    for (int i = 0; i < NumeroCampos(tabla.pTabla); i++) {
        if (::GetTipoCampo(tabla.pTabla, i) != EMITipoCampo::Objeto)
            continue;
        VCCampoObjeto const *pCampo = registro.GetCampoObjeto(::GetCampo(tabla.pTabla, i)->GetIdentificador());
        if (pCampo && !pCampo->HaCambiado())             // only loaded: the reference is its own
            pCampo = nullptr;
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
            contenido = LeeContenido(ejecucion.GetInstancias(), szReferencia);
            if (contenido.isNull())
                continue;
        }
        m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO contenidos VALUES (?, ?, ?)"), {tabla.nInstancia, szReferencia, contenido});
    }
}

// --- contents that nobody needs any more

QSet<QString> VCFichas::GetReferencias(VCMapObjeto const *pTabla, QByteArray const &buffer)
{
    QSet<QString> referencias;
    for (VCFormatoCampo const &campo : VCFormatoTabla::De(pTabla).m_campos) {
        if (campo.eTipo != EMITipoCampo::Objeto || int(campo.nPosicion + campo.nLongitud) > buffer.size())
            continue;
        QString szReferencia;
        DesempaquetaTexto(campo.eTipo, szReferencia, buffer.constData() + campo.nPosicion, campo.nLongitud);
        if (!szReferencia.isEmpty())
            referencias.insert(szReferencia);
    }
    return referencias;
}

// Also what the record has taken: the write may be undone.
void VCFichas::AnotaSueltos(qint32 nInstancia, QSet<QString> const &antes, QSet<QString> const &ahora)
{
    if (antes == ahora)
        return;
    const QSet<QString> cambiadas = (antes | ahora) - (antes & ahora);
    for (QString const &szReferencia : cambiadas)
        m_almacen.Haz(QStringLiteral("INSERT OR REPLACE INTO sueltos SELECT ?, ?, valor FROM contadores WHERE nombre = 'sesion'"),
                      {nInstancia, szReferencia});
}

void VCFichas::BarreContenidos()
{
    if (m_almacen.Valor(QStringLiteral("SELECT 1 FROM sueltos LIMIT 1")).isNull())
        return;
    // A family has the number of its first session. Notes made from here on have this one's, or a higher.
    quint32 nUltima = 0;
    {
        VCEscritura escritura(m_almacen, false);
        nUltima = m_almacen.SiguienteNumero("sesion");
        escritura.Confirma();
    }
    const QList<VCSesionPtr> sesiones = m_servidor.m_sesiones.GetTodas();
    for (VCTransaccionPtr const &pTransaccion : m_transacciones.GetAbiertas(0))      // an undo brings old references back
        nUltima = qMin(nUltima, pTransaccion->nFamilia);
    const std::shared_ptr<VCCatalogo const> pCatalogo = m_servidor.GetCatalogo();
    for (VCInstanciaServidor const &instancia : pCatalogo->m_instancias) {
        quint32 nFamilia = nUltima;
        for (VCSesionPtr const &pSesion : sesiones) {
            if (pSesion->nInstancia == instancia.nCodigo)
                nFamilia = qMin(nFamilia, pSesion->nFamilia);
        }
        BarreContenidos(instancia.nCodigo, nFamilia);
    }
}

// Those noted before that family began. Copies of a record share its contents, and the records of a table that the box
// has lost keep theirs: so all stored records are asked.
void VCFichas::BarreContenidos(qint32 nInstancia, quint32 nFamilia)
{
    QStringList sueltas;
    {
        VCConsulta fila(m_almacen, QStringLiteral("SELECT referencia FROM sueltos WHERE instancia = ? AND sesion < ?"),
                        {nInstancia, nFamilia});
        while (fila.next())
            sueltas.append(fila.value(0).toString());
    }
    QSet<QString> muertas(sueltas.begin(), sueltas.end());
    {
        // While this statement is open, all others see the same state: images and records go together.
        VCConsulta fila(m_almacen, QStringLiteral("SELECT numero, imagen FROM tablas WHERE instancia = ? AND cuenta > 0"), {nInstancia});
        while (!muertas.isEmpty() && fila.next()) {
            VCMapObjeto tabla(nullptr, EMITipoMapObjeto::Tabla);
            if (!LeeImagenKrtl(fila.value(1).toByteArray(), tabla))
                return;
            QVector<VCFormatoCampo> const &campos = VCFormatoTabla::De(&tabla).m_campos;
            if (std::none_of(campos.begin(), campos.end(), [](auto const &campo) { return campo.eTipo == EMITipoCampo::Objeto; }))
                continue;
            RecorrePorVeces(fila.value(0).toUInt(), [&](quint32, QByteArray const &buffer) {
                for (QString const &szReferencia : GetReferencias(&tabla, buffer))
                    muertas.remove(szReferencia);
            });
        }
    }
    static constexpr int nPorVez = 20;
    for (int nDesde = 0; nDesde < sueltas.size() && !m_servidor.EstaParando(); nDesde += nPorVez, VCAlmacen::CedeTurno()) {
        VCEscritura escritura(m_almacen, false);
        for (QString const &szReferencia : sueltas.mid(nDesde, nPorVez)) {
            // One that a record has taken or left meanwhile is noted with a later session.
            const bool bQuieta = m_almacen.Valor(QStringLiteral("DELETE FROM sueltos WHERE instancia = ? AND referencia = ? AND sesion < ?"
                                                                " RETURNING 1"), {nInstancia, szReferencia, nFamilia}).toBool();
            if (bQuieta && muertas.contains(szReferencia))
                m_almacen.Haz(QStringLiteral("DELETE FROM contenidos WHERE instancia = ? AND referencia = ?"), {nInstancia, szReferencia});
        }
        escritura.Confirma();
    }
}
