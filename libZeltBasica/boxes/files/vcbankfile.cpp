/*
 * Holds the content of a file in a box, uncompressed in memory and compressed in the box's stream.
 * Searches and replacements skip pictures and read the content as UTF-8. A replacement goes
 * through GetTexto() and SetTexto(), so bytes that wouldn't survive the conversion to text and
 * back stay untouched.
 */
#include "vcbankfile.h"
#include "compresion.h"
#include "ficheros.h"
#include "vcfoundinfile.h"
#include <QDataStream>
#include <memory>

static const QByteArray baMarcaUtf8("\xEF\xBB\xBF");

VCBankFile &VCBankFile::operator=(VCBankFile const &otro)
{
    // m_mutex can't be copied, so a default operator wouldn't compile. The cache m_resuelto isn't
    // copied.
    VCBankItem::operator=(otro);
    m_baContenido = otro.m_baContenido;
    return *this;
}

bool VCBankFile::LoadBinary(QDataStream &flujo)
{
    qint8 nVersion = -1;
    if (!VCBankItem::LoadBinary(flujo))
        return false;
    flujo >> nVersion;
    if (flujo.status() != QDataStream::Ok || nVersion != 0)
        return false;
    QByteArray baComprimido;
    bool bEntero = false;
    flujo >> baComprimido;
    m_baContenido = Descomprime(baComprimido, &bEntero);
    return bEntero && flujo.status() == QDataStream::Ok;
}

void VCBankFile::SaveBinary(QDataStream &flujo) const
{
    VCBankItem::SaveBinary(flujo);
    // qCompress() puts the length into the first four bytes, so four zero bytes stand for empty
    // content.
    flujo << qint8(0) << (m_baContenido.isEmpty() ? QByteArray(4, 0) : qCompress(m_baContenido));
}

bool VCBankFile::ExportToDisco(QString const &szPath) const
{
    return EscribeFichero(szPath, m_baContenido);
}

bool VCBankFile::EsImagen() const
{
    // Goes by the name, not by the content. GetExtension() returns lower case, so "A.JPG" counts
    // as well.
    const QString szExtension = GetExtension();
    return szExtension == QLatin1String("jpg") || szExtension == QLatin1String("png");
}

static QByteArray GetMarcaUtf8(QByteArray const &baContenido)
{
    return baContenido.startsWith(baMarcaUtf8) ? baMarcaUtf8 : QByteArray();
}

bool VCBankFile::GetTexto(QString &szTexto) const
{
    szTexto = QString::fromUtf8(m_baContenido);
    // fromUtf8() drops the byte order mark, so it is added again for the comparison. It also
    // replaces invalid bytes: a Latin-1 ñ, F1, comes back as EF BF BD, and the result is false.
    return GetMarcaUtf8(m_baContenido) + szTexto.toUtf8() == m_baContenido;
}

void VCBankFile::SetTexto(QString const &szTexto)
{
    AseguraModificable();
    // The mark is read from the old content before the assignment replaces it.
    m_baContenido = GetMarcaUtf8(m_baContenido) + szTexto.toUtf8();
    SetModified();
}

bool VCBankFile::BuscarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas) const
{
    anPosiciones.clear();
    // Doesn't need GetTexto(): a search loses nothing if some bytes aren't valid UTF-8.
    return !EsImagen() && BuscarEnScriptText(QString::fromUtf8(m_baContenido), szTexto, anPosiciones, eMayusculas);
}

VCFoundInFile *VCBankFile::BuscarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas) const
{
    if (EsImagen())
        return nullptr;
    auto pHallado = std::make_unique<VCFoundInFile>(GetFullPath());
    // Without a find, the unique_ptr deletes the object.
    return BuscarEnScriptText(QString::fromUtf8(m_baContenido), szTexto, eMayusculas, pHallado.get()) ? pHallado.release() : nullptr;
}

bool VCBankFile::ReemplazarEnContenido(QString const &szTexto, QList<int> &anPosiciones, Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    anPosiciones.clear();
    QString szContenido;
    // GetTexto() must fill szContenido before the replacement; if any step fails, the file stays
    // as it was.
    if (EsImagen() || !GetTexto(szContenido) || !ReemplazarEnScriptText(szContenido, szTexto, anPosiciones, eMayusculas, szNuevo))
        return false;
    SetTexto(szContenido);
    return true;
}

VCFoundInFile *VCBankFile::ReemplazarEnContenido(QString const &szTexto, Qt::CaseSensitivity eMayusculas, QString const &szNuevo)
{
    QList<int> anPosiciones;
    if (!ReemplazarEnContenido(szTexto, anPosiciones, eMayusculas, szNuevo))
        return nullptr;
    auto *pHallado = new VCFoundInFile(GetFullPath());
    // m_baContenido already holds the new text here, so the lines are looked up in that.
    ApuntaLineas(QString::fromUtf8(m_baContenido), anPosiciones, pHallado);
    return pHallado;
}
