#pragma once
#include <QIODevice>
#include <QTextCodec>

// Returns the encoding of a text from outside that names none, or perhaps a wrong one: pSupuesta if the text is valid in
// it, otherwise windows-1252, which has all letters of Latin-1. Leaves the position of the device unchanged.
inline QTextCodec *CodificacionDe(QIODevice &dispositivo, QTextCodec *pSupuesta = QTextCodec::codecForLocale())
{
    constexpr int nTrozo = 1 << 16;
    if (dispositivo.isSequential())
        return pSupuesta;                                   // can be read only once, so it isn't checked
    const qint64 nLugar = dispositivo.pos();
    QTextCodec::ConverterState estado;
    while (pSupuesta && estado.invalidChars == 0) {
        const QByteArray trozo = dispositivo.read(nTrozo);
        if (trozo.isEmpty())
            break;
        pSupuesta->toUnicode(trozo.constData(), trozo.size(), &estado);
    }
    dispositivo.seek(nLugar);
    return pSupuesta && estado.invalidChars == 0 && estado.remainingChars == 0 ? pSupuesta : QTextCodec::codecForName("windows-1252");
}

// True: the encoding has all characters of the text. Others would be written as "?", which
// canEncode() doesn't notice for every encoding.
inline bool CabeEnCodificacion(QString const &szTexto, QTextCodec const *pCodificacion)
{
    QTextCodec::ConverterState ida(QTextCodec::IgnoreHeader), vuelta(QTextCodec::IgnoreHeader);
    const QByteArray datos = pCodificacion->fromUnicode(szTexto.constData(), szTexto.size(), &ida);
    return pCodificacion->toUnicode(datos.constData(), datos.size(), &vuelta) == szTexto;
}
