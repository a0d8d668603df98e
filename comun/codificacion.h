#pragma once
#include <QIODevice>
#include <QTextCodec>

// Of a text from outside that names none, or the wrong one: what is not valid in it is taken for windows-1252, which has all of
// Latin-1's letters. The device goes back to where it was.
inline QTextCodec *CodificacionDe(QIODevice &dispositivo, QTextCodec *pSupuesta = QTextCodec::codecForLocale())
{
    constexpr int nTrozo = 1 << 16;
    if (dispositivo.isSequential())
        return pSupuesta;                                   // it can be read only once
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

// Whether it can be read back as it is: the others are written as "?". canEncode() doesn't know it of all encodings.
inline bool CabeEnCodificacion(QString const &szTexto, QTextCodec const *pCodificacion)
{
    QTextCodec::ConverterState ida(QTextCodec::IgnoreHeader), vuelta(QTextCodec::IgnoreHeader);
    const QByteArray datos = pCodificacion->fromUnicode(szTexto.constData(), szTexto.size(), &ida);
    return pCodificacion->toUnicode(datos.constData(), datos.size(), &vuelta) == szTexto;
}
