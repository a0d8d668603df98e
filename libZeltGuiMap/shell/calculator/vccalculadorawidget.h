#pragma once
#include "model/values/vcdecimal.h"
#include <QToolButton>

class QGridLayout;
class QLineEdit;

class VCCalcuBoton : public QToolButton
{
    Q_OBJECT
public:
    explicit VCCalcuBoton(QString const &szTexto, QWidget *pParent = nullptr);
    QSize sizeHint() const override;
};

// Pocket calculator for decimals. Multiplies and divides before it adds. Also accepts keys of the keyboard.
class VCCalculadoraWidget : public QWidget
{
    Q_OBJECT
public:
    explicit VCCalculadoraWidget(QWidget *pParent = nullptr);

    VCCalcuBoton *createBoton(QString const &szTexto, char const *pszSlot);      // hidden until Coloca() adds it to a layout
    static QString GetTextoBoton(int nOperador);

    // LayoutEstandar() places all groups of buttons. The others place one group each, from its top left cell on.
    void LayoutEstandar(bool bConSigno);
    void addBotonesClearToLayout(QGridLayout *pLayout, int nFila, int nColumna);
    void addBotonesMemToLayout(QGridLayout *pLayout, int nFila, int nColumna);
    void addBotonesDigitosToLayout(QGridLayout *pLayout, int nFila, int nColumna, bool bConSigno);
    void addBotonesBasicOpToLayout(QGridLayout *pLayout, int nFila, int nColumna);
    void addBotonesAdvandedOpToLayout(QGridLayout *pLayout, int nFila, int nColumna);

    void addTextToDisplay(QString const &szTexto);
    bool calcular(VCDecimal nOperando, QString const &szOperador);               // false: a division by zero
    bool doIgualResult();                                // m_nSuma gets the result of pending operations; false: aborted
    void abortarOperacion();

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void onDigitClicked();
    void onPuntoDecimalClicked();
    void onCambioSignoClicked();
    void onBackspaceClicked();
    void onClearClicked();
    void onClearAllClicked();
    void onMemClearClicked();
    void onMemReadClicked();
    void onMemSetClicked();
    void OnMemMasClicked();
    void onSumaRestaClicked();
    void onMultiplicacionDivisionClicked();
    void onRaizClicked();
    void onPotenciaClicked();
    void onPorcentageClicked();
    void onInversoClicked();
    void onIgualClicked();

private:
    enum ETecla {                                        // places in m_aBotones, after the ten digits
        ePunto = 10, eSigno, eRetroceso, eBorrar, eBorrarTodo, eMC, eMR, eMS, eMMas, eMas, eMenos, ePor, eEntre, eRaiz, eCuadrado,
        ePorcentaje, eInverso, eIgual
    };
    VCDecimal GetValor() const;
    void Muestra(VCDecimal const &nValor);               // shows a result; the next digit begins a new number
    bool CierraProducto(VCDecimal &nOperando);
    QString TextoPulsado() const;
    void Coloca(QGridLayout *pLayout, int nTecla, int nFila, int nColumna, int nAncho = 1);

    VCDecimal m_nMemoria;
    VCDecimal m_nSuma;
    VCDecimal m_nProducto;
    QString m_szOperadorSuma;                            // pending, like the next one; caption of its button
    QString m_szOperadorProducto;
    bool m_bEsperaOperando = true;
    QLineEdit *m_pDisplay;
    QList<VCCalcuBoton *> m_aBotones;                    // the ten digits, then by ETecla
};
