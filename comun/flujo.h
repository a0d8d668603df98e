#pragma once
#include <QByteArray>
#include <QColor>
#include <QDataStream>
#include <QDateTime>
#include <QIODevice>
#include <QTimeZone>
#include <QVariant>
#include <algorithm>

// Use this class for all data streams. Stored files and connected programs use version 17; Qt 5.15 would write 19.
class VCFlujo : public QDataStream
{
public:
    static constexpr int VersionEscrita = QDataStream::Qt_5_6;

    explicit VCFlujo(QIODevice *pDispositivo) : QDataStream(pDispositivo) { setVersion(VersionEscrita); }
    explicit VCFlujo(QByteArray const &datos) : QDataStream(datos) { setVersion(VersionEscrita); }
    VCFlujo(QByteArray *pDatos, QIODevice::OpenMode modo) : QDataStream(pDatos, modo) { setVersion(VersionEscrita); }

    // Sets the version in which data were written, as they name it. False: this Qt doesn't know the version.
    static bool FijaVersion(QDataStream &flujo, int nVersion)
    {
        if (nVersion < 1 || nVersion > QDataStream::Qt_DefaultCompiledVersion)
            return false;
        flujo.setVersion(nVersion);
        return true;
    }
};

// Reads nCuantos elements of a list: lee(flujo) reads one and appends it. The count may be damaged, so no memory is
// reserved for it, and the first stream error ends the loop.
template <typename Lee>
bool LeeContados(QDataStream &flujo, quint32 nCuantos, Lee lee)
{
    for (quint32 i = 0; i < nCuantos && flujo.status() == QDataStream::Ok; i++)
        lee(flujo);
    return flujo.status() == QDataStream::Ok;
}

// Reads a list in Qt's format: a 32-bit count and the elements. Qt's own function would reserve memory for a damaged count.
template <typename Lista>
bool LeeLista(QDataStream &flujo, Lista &lista)
{
    lista.clear();
    quint32 nCuantos = 0;
    flujo >> nCuantos;
    return LeeContados(flujo, nCuantos, [&lista](QDataStream &f) {
        typename Lista::value_type valor {};
        f >> valor;
        if (f.status() == QDataStream::Ok)
            lista.append(valor);
    });
}

// Reads a QDateTime. An unknown time zone counts as damaged data: writing such a value again would end the program.
inline bool LeeTiempo(QDataStream &flujo, QDateTime &dt)
{
    flujo >> dt;
    if (dt.timeSpec() == Qt::TimeZone && !dt.timeZone().isValid()) {
        dt = QDateTime();
        flujo.setStatus(QDataStream::ReadCorruptData);
    }
    return flujo.status() == QDataStream::Ok;
}

// Reads a QColor. Checks its first byte, the colour model: Qt accepts any number there.
inline bool LeeColor(QDataStream &flujo, QColor &color)
{
    char cTipo = 0;
    if (flujo.device()->peek(&cTipo, 1) == 1 && uchar(cTipo) > QColor::ExtendedRgb)
        flujo.setStatus(QDataStream::ReadCorruptData);
    else
        flujo >> color;
    return flujo.status() == QDataStream::Ok;
}

// Reads a QVariant that is empty or has one of the given types. Any other type counts as damaged data: Qt itself would
// create whatever the data name, even endlessly nested lists.
inline bool LeeVariante(QDataStream &flujo, QVariant &valor, std::initializer_list<int> tipos)
{
    quint32 nTipo = 0;
    qint8 bNulo = 0;
    flujo >> nTipo >> bNulo;
    valor = QVariant();
    if (nTipo == QMetaType::UnknownType) {
        if (flujo.version() < QDataStream::Qt_5_0) {
            QString szRelleno;
            flujo >> szRelleno;
        }
    } else if (std::find(tipos.begin(), tipos.end(), int(nTipo)) == tipos.end()) {
        flujo.setStatus(QDataStream::ReadCorruptData);
    } else {
        valor = QVariant(int(nTipo), nullptr);
        if (nTipo == QMetaType::QColor)
            LeeColor(flujo, *static_cast<QColor *>(valor.data()));
        else
            QMetaType::load(flujo, int(nTipo), valor.data());
    }
    return flujo.status() == QDataStream::Ok;
}
