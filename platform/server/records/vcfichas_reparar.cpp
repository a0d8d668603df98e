// Repairs the records of a damaged or manually edited database.
#include "catalogue/dictionary/tabla.h"
#include "records/vcregistro.h"
#include "vcalmacen.h"
#include "vcfichas.h"
#include <QScopeGuard>

// Clears object fields whose content doesn't exist. Skips records that an open transaction has locked.
void VCFichas::ReparaContenidos(VCTablaServidor const &tabla, Avance const &avance)
{
    // Belongs to this call alone, so Guarda writes no undo log. It begins before escritura,
    // because Inicia may open a write of its own to reserve numbers. Being declared later,
    // escritura is also destroyed first, before the locks are released.
    const VCTransaccionPtr pTransaccion = m_transacciones.Inicia(0, true);
    const auto suelta = qScopeGuard([&] { m_transacciones.Termina(pTransaccion, VCTransaccion::Finalizada); });
    VCEscritura escritura(m_almacen);
    const quint32 nFichas = GetSiguienteFicha(tabla);
    VCRegistro registro(tabla.pTabla);
    RecorrePorVeces(tabla.nTabla, [&](quint32 nFicha, QByteArray const &buffer) {
        // quint64 keeps the product from overflowing, which would happen in 32 bits from record
        // 42949673 on.
        avance('C', int(quint64(nFicha) * 100 / nFichas));
        registro.SetBuffer(buffer);
        for (int i = 0; i < NumeroCampos(tabla.pTabla); i++) {
            if (::GetTipoCampo(tabla.pTabla, i) != EMITipoCampo::Objeto || registro.IsEmpty(i))
                continue;
            QString szReferencia;
            registro.GetCampo(i, szReferencia);
            if (m_almacen.Valor(QStringLiteral("SELECT 1 FROM contenidos WHERE instancia = ? AND referencia = ?"),
                                {tabla.nInstancia, szReferencia}).isNull())
                registro.ClearCampo(i);
        }
        // Writes just the records in which a field was cleared. IntentaBloquear returns at once
        // instead of waiting for the holder.
        if (!registro.EsIgualAlViejo(registro.GetBuffer()) && m_transacciones.IntentaBloquear(pTransaccion, {tabla.nTabla, nFicha}))
            Guarda(*pTransaccion, tabla, nFicha, buffer, registro.GetBuffer());
    });
    Confirma(escritura);
}

// Gives each record the length that its table prescribes, adds the missing rows of deleted records, and corrects the
// number of records and the next record number.
void VCFichas::ReparaFichas(VCTablaServidor const &tabla, Avance const &avance)
{
    VCEscritura escritura(m_almacen);
    // Must run before nFichas is read, which bounds the loop. siguiente is raised but never
    // lowered: with 10 stored and 12 as the highest record it becomes 13, and the loop covers 1 to
    // 12. count(buffer) leaves out rows whose buffer is NULL.
    m_almacen.Haz(QStringLiteral("UPDATE tablas SET siguiente = max(siguiente, (SELECT ifnull(max(numero), 0) + 1 FROM fichas WHERE tabla = ?)),"
                                 " cuenta = (SELECT count(buffer) FROM fichas WHERE tabla = ?) WHERE numero = ?"),
                  {tabla.nTabla, tabla.nTabla, tabla.nTabla});
    const quint32 nFichas = GetSiguienteFicha(tabla);
    VCRegistro registro(tabla.pTabla);
    for (quint32 nFicha = 1; nFicha < nFichas; nFicha++) {
        avance('D', int(quint64(nFicha) * 100 / nFichas));
        std::optional<QByteArray> buffer;
        if (VCConsulta fila(m_almacen, QStringLiteral("SELECT buffer FROM fichas WHERE tabla = ? AND numero = ?"), {tabla.nTabla, nFicha});
            fila.next())
            buffer = fila.value(0).toByteArray();
        // A missing row differs from a row with an empty buffer: the first is added, the second
        // stays as it is. PonFicha alone is called, so the keys aren't computed again.
        if (!buffer) {
            PonFicha(tabla.nTabla, nFicha, QByteArray());
        } else if (!buffer->isEmpty() && buffer->size() != int(registro.GetLongitud())) {
            registro.SetBuffer(*buffer);
            PonFicha(tabla.nTabla, nFicha, registro.GetBuffer());
        }
    }
    Confirma(escritura);
}
