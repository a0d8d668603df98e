#pragma once
#include <QByteArray>
#include <QColor>
#include <QDataStream>
#include <QDateTime>
#include <QIODevice>
#include <QTimeZone>
#include <QVariant>
#include <algorithm>

// The one place that opens data streams. Files and peers know version 17; Qt 5.15 would write 19.
class VCFlujo : public QDataStream
{
public:
    static constexpr int VersionEscrita = QDataStream::Qt_5_6;

    explicit VCFlujo(QIODevice *pDispositivo) : QDataStream(pDispositivo) { setVersion(VersionEscrita); }
    explicit VCFlujo(QByteArray const &datos) : QDataStream(datos) { setVersion(VersionEscrita); }
    VCFlujo(QByteArray *pDatos, QIODevice::OpenMode modo) : QDataStream(pDatos, modo) { setVersion(VersionEscrita); }

    // For images that name the version they were written in; false for one this library doesn't know.
    static bool FijaVersion(QDataStream &flujo, int nVersion)
    {
        if (nVersion < 1 || nVersion > QDataStream::Qt_DefaultCompiledVersion)
            return false;
        flujo.setVersion(nVersion);
        return true;
    }
};

// Reads nCuantos elements of a list. Counts come from outside: nothing is reserved for them, and the first
// stream error ends the loop. Lee(flujo) reads one element and appends it.
template <typename Lee>
bool LeeContados(QDataStream &flujo, quint32 nCuantos, Lee lee)
{
    for (quint32 i = 0; i < nCuantos && flujo.status() == QDataStream::Ok; i++)
        lee(flujo);
    return flujo.status() == QDataStream::Ok;
}

// The form in which Qt writes its lists: a 32-bit count and the elements. Qt's own reader reserves what the count says.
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

// Reads a QDateTime. One with a time zone that nobody knows would end the program when it is written again.
inline bool LeeTiempo(QDataStream &flujo, QDateTime &dt)
{
    flujo >> dt;
    if (dt.timeSpec() == Qt::TimeZone && !dt.timeZone().isValid()) {
        dt = QDateTime();
        flujo.setStatus(QDataStream::ReadCorruptData);
    }
    return flujo.status() == QDataStream::Ok;
}

// Reads a QColor. Qt takes the byte that begins it for one of its kinds of colour, whatever it holds.
inline bool LeeColor(QDataStream &flujo, QColor &color)
{
    char cTipo = 0;
    if (flujo.device()->peek(&cTipo, 1) == 1 && uchar(cTipo) > QColor::ExtendedRgb)
        flujo.setStatus(QDataStream::ReadCorruptData);
    else
        flujo >> color;
    return flujo.status() == QDataStream::Ok;
}

// Reads a QVariant that holds one of those types, or nothing. Qt's own reader would build any type that the image
// names, lists in lists without end among them.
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
