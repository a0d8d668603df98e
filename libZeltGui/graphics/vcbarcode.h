#pragma once
#include "dibujo.h"
#include <QColor>
#include <QPoint>
#include <QRect>
#include <QString>
#include <memory>

class QPainter;

// A one-dimensional barcode: only the bars, without text, quiet zones or background. It isn't scaled to its rectangle: the
// module width depends on zoom and resolution, and bars beyond the right edge are left out.
class VCBarCode
{
public:
    static std::unique_ptr<VCBarCode> Crea(EMITipoBarCode tipo);        // null for an unknown type
    static QString GetDescripcionTipo(int nTipo);

    virtual ~VCBarCode() = default;
    virtual bool IsDatoOK() const;
    virtual void Draw(QPainter *pPainter, QRect const &rect) = 0;

    void SetDato(QString const &szDato) { m_szDato = szDato; }
    QString GetDato() const { return m_szDato; }
    void Zoom(int nZoom);                                               // in per cent

    void AjustaResolucion(QPainter *pPainter, QRect const &rect);
    void SetLapiz(QPainter *pPainter) const;
    void DrawBar(QPainter *pPainter, bool bLarga);

protected:
    VCBarCode() = default;

    // Draw() calls Empieza() before it draws a symbol, and Termina() after it.
    void Empieza(QPainter *pPainter, QRect const &rect);
    static void Termina(QPainter *pPainter);
    void DrawElemento(QPainter *pPainter, bool bBarra, int nModulos, bool bLarga);
    // Draws nElementos bars and spaces, beginning with a bar. nPatron has a bit for each,
    // the highest first. 1: wide, three modules.
    void DrawElementos(QPainter *pPainter, unsigned int nPatron, int nElementos, bool bLarga);

    int m_nTipo = -1;
    quint8 m_nLongitud = 0;                                             // required length of the data; 0: any
    QString m_szDato;
    QColor m_color = Qt::black;
    quint8 m_nModuloMils = 12;                                          // thousandths of an inch
    int m_nModulo = 1;                                                  // pixels, like all members below
    int m_nAltoLargo = 0;
    int m_nAltoCorto = 0;
    QPoint m_lapiz;                                                     // top left of the next element
    QRect m_rect;
};

class VCBarCodeEanUpc : public VCBarCode
{
public:
    enum EJuego { JuegoA, JuegoB, JuegoC };                             // left half with odd or even parity; right half

    QChar CalculaCheck(bool bComprobar) const;                          // bComprobar: returns a space if the data is too short
    bool IsDatoOK() const override;                                     // also compares the check digit at the end
    void DrawDigit(QPainter *pPainter, char cDigito, int nJuego);

protected:
    void DrawGuarda(QPainter *pPainter, bool bCentral);
    void DrawMitades(QPainter *pPainter, QRect const &rect);           // left half in set A, right half in set C
};

class VCBarCodeEan13 : public VCBarCodeEanUpc
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
};

class VCBarCodeEan8 : public VCBarCodeEanUpc
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
};

class VCBarCodeUPC : public VCBarCodeEanUpc
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
};

class VCBarCode39 : public VCBarCode
{
public:
    bool IsDatoOK() const override;
    void Draw(QPainter *pPainter, QRect const &rect) override;
    void DrawChar(QPainter *pPainter, char c);                          // ignores characters that can't be encoded
    void DrawPatron(QPainter *pPainter, int nPatron);
    static int AsciiToCode39(char c);                                   // -1: can't be encoded
};

// Encodes each ASCII character as one or two characters of Code 39.
class VCBarCode39Ext : public VCBarCode39
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
    void CovertirDatoExt();
};

class VCBarCodeInterleaved25 : public VCBarCode
{
public:
    bool IsDatoOK() const override;
    void Draw(QPainter *pPainter, QRect const &rect) override;          // appends a 0 to an odd number of digits
};

// The data must end with its two check characters.
class VCBarCode11 : public VCBarCode
{
public:
    bool IsDatoOK() const override;
    void Draw(QPainter *pPainter, QRect const &rect) override;
    void DrawPatron(QPainter *pPainter, int nPatron);
    static QChar CalculaCheck(QString const &szDato, int nCaracteres);
};

// The data begins with the name of its character set (A, B or C) and may contain escapes: #{1| to #{4| are FNC1 to FNC4,
// #{A|, #{B| and #{C| change the set, #{S| takes the next character from the other of sets A and B.
class VCBarCode128 : public VCBarCode
{
public:
    VCBarCode128();

    void Draw(QPainter *pPainter, QRect const &rect) override;

    // Returns the first character set, 0 to 2. -1: the data can't be encoded.
    static int InterpretaDato(QString const &szDato, int nLongitud, QList<unsigned char> &valores);
    static int CalculaPatronChar(int nJuego, unsigned char c);
    static int CalculaPatronEspecial(int nJuego, int nEspecial);
    static int CalculaPatronCheck(int nJuego, QList<unsigned char> const &valores);
    int CalculaCheck() const;                                           // -1: the data can't be encoded

    void DrawStartChar(QPainter *pPainter, int nJuego);
    void DrawPatron(QPainter *pPainter, int nValor);
    void DrawStopChar(QPainter *pPainter);
};

// Adds no start and stop characters (A to D): the data must contain them.
class VCBarCodeCodabar : public VCBarCode
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
    static char const *RetrievePattern(char c);                         // n: narrow, w: wide, bar first; null: can't be encoded
};
