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

// Gives a changed content a new reference: other records and the caches of clients may still use the old one.
void VCFichas::PonContenidos(VCTablaServidor const &tabla, VCRegistro &registro, VCEjecucion &ejecucion)
{
    for (int i = 0; i < NumeroCampos(tabla.pTabla); i++) {
        if (::GetTipoCampo(tabla.pTabla, i) != EMITipoCampo::Objeto)
            continue;
        VCCampoObjeto const *pCampo = registro.GetCampoObjeto(::GetCampo(tabla.pTabla, i)->GetIdentificador());
        if (pCampo && !pCampo->HaCambiado())             // loaded, but unchanged: keeps its reference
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
            // The record may have been copied from another instance: copies the content to this one.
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

// --- deleting unused contents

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

// Also notes the references that the record has got, because the write may be rolled back.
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
    // The number of a family is that of its first session. References that are noted from now
    // on get this session number or a higher one.
    quint32 nUltima = 0;
    {
        VCEscritura escritura(m_almacen, false);
        nUltima = m_almacen.SiguienteNumero("sesion");
        escritura.Confirma();
    }
    const QList<VCSesionPtr> sesiones = m_servidor.m_sesiones.GetTodas();
    for (VCTransaccionPtr const &pTransaccion : m_transacciones.GetAbiertas(0))      // a rollback restores old references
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

// Deletes the contents that were noted before family nFamilia began, and that no record uses. Searches the records of all
// tables: copies of a record share its contents, and tables that were removed from the box keep their records.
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
        // While this statement is open, this thread reads one state of the database: the images fit the records.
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
            // If a record has got or lost the reference meanwhile, it has a later session number and stays.
            const bool bQuieta = m_almacen.Valor(QStringLiteral("DELETE FROM sueltos WHERE instancia = ? AND referencia = ? AND sesion < ?"
                                                                " RETURNING 1"), {nInstancia, szReferencia, nFamilia}).toBool();
            if (bQuieta && muertas.contains(szReferencia))
                m_almacen.Haz(QStringLiteral("DELETE FROM contenidos WHERE instancia = ? AND referencia = ?"), {nInstancia, szReferencia});
        }
        escritura.Confirma();
    }
}
