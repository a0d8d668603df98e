#pragma once
#include "dibujo.h"
#include <QColor>
#include <QPoint>
#include <QRect>
#include <QString>
#include <memory>

class QPainter;

// One-dimensional barcodes: bars only, without texts, quiet zones or background. A symbol is never scaled to its
// rectangle: the module width comes from zoom and resolution, and bars beyond the right edge are dropped.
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

    // Between these two stands the drawing of every symbol.
    void Empieza(QPainter *pPainter, QRect const &rect);
    static void Termina(QPainter *pPainter);
    void DrawElemento(QPainter *pPainter, bool bBarra, int nModulos, bool bLarga);
    // nElementos elements, bar first, from the highest bit on: 1 is a wide one of three modules.
    void DrawElementos(QPainter *pPainter, unsigned int nPatron, int nElementos, bool bLarga);

    int m_nTipo = -1;
    quint8 m_nLongitud = 0;                                             // that the data must have; 0 = any
    QString m_szDato;
    QColor m_color = Qt::black;
    quint8 m_nModuloMils = 12;                                          // thousandths of an inch
    int m_nModulo = 1;                                                  // pixels, like all below
    int m_nAltoLargo = 0;
    int m_nAltoCorto = 0;
    QPoint m_lapiz;                                                     // top left of the next element
    QRect m_rect;
};

class VCBarCodeEanUpc : public VCBarCode
{
public:
    enum EJuego { JuegoA, JuegoB, JuegoC };                             // odd left, even left and right-hand codes

    QChar CalculaCheck(bool bComprobar) const;                          // a space for data that is too short
    bool IsDatoOK() const override;                                     // with its own check digit at the end
    void DrawDigit(QPainter *pPainter, char cDigito, int nJuego);

protected:
    void DrawGuarda(QPainter *pPainter, bool bCentral);
    void DrawMitades(QPainter *pPainter, QRect const &rect);           // the left half in set A, the right one in C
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
    void DrawChar(QPainter *pPainter, char c);                          // nothing for one that it can't encode
    void DrawPatron(QPainter *pPainter, int nPatron);
    static int AsciiToCode39(char c);                                   // -1 where there is none
};

// Every ASCII character as one or two of Code 39.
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
    void Draw(QPainter *pPainter, QRect const &rect) override;          // an odd number of digits gets a 0 at the end
};

// The data carries its two check characters.
class VCBarCode11 : public VCBarCode
{
public:
    bool IsDatoOK() const override;
    void Draw(QPainter *pPainter, QRect const &rect) override;
    void DrawPatron(QPainter *pPainter, int nPatron);
    static QChar CalculaCheck(QString const &szDato, int nCaracteres);
};

// The data begins with its set (A, B or C) and may hold escapes: #{1| to #{4| are FNC1 to FNC4, #{A|, #{B| and #{C|
// change the set, #{S| shifts the next character to the other of sets A and B.
class VCBarCode128 : public VCBarCode
{
public:
    VCBarCode128();

    void Draw(QPainter *pPainter, QRect const &rect) override;

    static int InterpretaDato(QString const &szDato, int nLongitud, QList<unsigned char> &valores);   // set 0 to 2 or -1
    static int CalculaPatronChar(int nJuego, unsigned char c);
    static int CalculaPatronEspecial(int nJuego, int nEspecial);
    static int CalculaPatronCheck(int nJuego, QList<unsigned char> const &valores);
    int CalculaCheck() const;                                           // -1 for data that can't be encoded

    void DrawStartChar(QPainter *pPainter, int nJuego);
    void DrawPatron(QPainter *pPainter, int nValor);
    void DrawStopChar(QPainter *pPainter);
};

// Drawn as given: whoever wants start and stop characters (A to D) writes them.
class VCBarCodeCodabar : public VCBarCode
{
public:
    void Draw(QPainter *pPainter, QRect const &rect) override;
    static char const *RetrievePattern(char c);                         // n and w, bar first; null where there is none
};
