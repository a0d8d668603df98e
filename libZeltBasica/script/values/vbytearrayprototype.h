/*
 * Gives scripts the functions they call on a byte array. Each call finds its bytes through
 * thisObject(), because one prototype object serves all instances. Changes run through Cambia(),
 * which checks the final length, applies the change in place and returns the same script object,
 * so that calls can be chained. Functions that read mostly work on Bytes(), a copy, and their
 * QByteArray results become new script objects.
 */
#pragma once
#include <QObject>
#include <QScriptValue>
#include <QScriptable>

// The methods of VByteArray. They work like those of QByteArray. Called on an object that isn't a
// VByteArray, they read no data and change nothing.
class VByteArrayPrototype : public QObject, public QScriptable
{
    Q_OBJECT
public slots:
    // These functions change the array and return it.
    QScriptValue append(QByteArray const &other);
    QScriptValue prepend(QByteArray const &other) { return insert(0, other); }
    QScriptValue insert(int nPos, QByteArray const &other);
    QScriptValue remove(int nPos, int nLen);
    QScriptValue replace(int nPos, int nLen, QByteArray const &baSustituto);
    // A size of -1 keeps the present length and overwrites the bytes there; it passes the length
    // check, which has no lower limit.
    QScriptValue fill(char ch, int nSize = -1);
    QScriptValue fromBase64(QByteArray const &base64) { return Pon(QByteArray::fromBase64(base64)); }
    QScriptValue fromHex(QByteArray const &hex) { return Pon(QByteArray::fromHex(hex)); }

    // Stores one byte per character, so characters outside Latin-1 are lost.
    void setText(QString const &szText) { Pon(szText.toLatin1()); }
    void chop(int n);
    void clear() { Pon(QByteArray()); }
    void resize(int nSize);
    void truncate(int nPos);

    bool contains(QByteArray const &other) const { return indexOf(other) >= 0; }
    int count(QByteArray const &other) const { return thisByteArray() ? Bytes().count(other) : 0; }
    // The test of thisByteArray() is needed, because Bytes() is empty for other objects, and an
    // empty array starts with an empty `other`, which would give true.
    bool startsWith(QByteArray const &other) const { return thisByteArray() && Bytes().startsWith(other); }
    bool endsWith(QByteArray const &other) const { return thisByteArray() && Bytes().endsWith(other); }
    bool equals(QByteArray const &other) const { return thisByteArray() && Bytes() == other; }
    int indexOf(QByteArray const &other, int nFrom = 0) const { return thisByteArray() ? Bytes().indexOf(other, nFrom) : -1; }
    int lastIndexOf(QByteArray const &other, int nFrom = 0) const { return thisByteArray() ? Bytes().lastIndexOf(other, nFrom) : -1; }
    bool isEmpty() const { return thisByteArray() && Bytes().isEmpty(); }
    bool isNull() const { return thisByteArray() && Bytes().isNull(); }

    QByteArray left(int nLen) const { return Bytes().left(nLen); }
    QByteArray right(int nLen) const { return Bytes().right(nLen); }
    QByteArray mid(int nPos, int nLen = -1) const { return Bytes().mid(nPos, nLen); }
    QByteArray repeated(int nVeces) const;
    QByteArray simplified() const { return Bytes().simplified(); }
    QByteArray trimmed() const { return Bytes().trimmed(); }
    QByteArray toLower() const { return Bytes().toLower(); }
    QByteArray toUpper() const { return Bytes().toUpper(); }
    QByteArray toBase64() const { return Bytes().toBase64(); }
    QByteArray toHex() const;
    QString toLatin1String() const { return QString::fromLatin1(Bytes()); }
    // Returns the inner variant, not the VByteArray around it.
    QScriptValue valueOf() const { return thisObject().data(); }
    // The result begins with the original length in four bytes, which uncompress() checks before
    // it unpacks. An empty array becomes just these four bytes, and uncompress() turns them back
    // into an empty one.
    QByteArray compress(int nCompressionLevel = -1) const { return thisByteArray() ? qCompress(Bytes(), nCompressionLevel) : QByteArray(); }
    QByteArray uncompress() const;

private:
    QByteArray *thisByteArray() const;
    QByteArray Bytes() const;
    bool Cabe(qint64 nBytes) const;
    QScriptValue Pon(QByteArray const &bytes);
    // Defined in the .cpp file, so it can only be used there. Inline functions in this header that
    // change the array must go through Pon() or another slot.
    template <typename Hace> QScriptValue Cambia(qint64 nLongitudFinal, Hace hace);
};
