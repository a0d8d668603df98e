/*
 * Declares a toolbar that pairs a current number with a total and lets the user move by buttons, a
 * typed number or a slider. Bit flags decide which of these parts exist and Init() creates them,
 * so a part's pointer is null before that call or when its flag was not set. To move and have
 * listeners told of it, call GotoPagina(); the setters change the state silently.
 */
#pragma once
#include <QPointer>
#include <QToolBar>

class QLabel;
class QLineEdit;
class QSlider;

// Toolbar for moving through numbered pages or records. Numbers count from 1; 0 means that there is no page.
class VCPaginadorToolbar : public QToolBar
{
    Q_OBJECT
public:
    // Each part is one bit, so parts combine with |: PrimeraUltima | EditNumero is 1 + 4 = 5.
    // TodasLasPartes is the sum of the eight bits; a ninth part would be 256 and would raise that
    // sum to 511.
    enum EParte : unsigned int {
        PrimeraUltima = 1,
        AnteriorSiguiente = 2,
        EditNumero = 4,
        AccionesPropias = 8,
        Slider = 16,
        LabelInicial = 32,
        LabelFinal = 64,
        LabelTotal = 128,
        TodasLasPartes = 255
    };

    // The total comes before the current number. Both are unsigned int, so a swapped pair compiles
    // unnoticed.
    VCPaginadorToolbar(unsigned int nTotal, QWidget *pParent, unsigned int nActual = 1,
                       unsigned int nFlags = TodasLasPartes);

    void Init();                                                        // creates the parts named by the flags
    void SetFlags(unsigned int nFlags);
    unsigned int GetPaginaActual() const { return paginaActual; }
    unsigned int GetTotalPaginas() const { return totalPaginas; }

    // The setters emit no signal; GotoPagina() does.
    void SetPaginaActual(unsigned int nPagina);
    void SetTotalPaginas(unsigned int nTotal);
    void SetTotalPaginas(unsigned int nTotal, unsigned int nActual);
    void GotoPagina(unsigned int nPagina);

    void SetLabelInicial(QString const &szLabel);
    void SetLabelFinal(QString const &szLabel);
    void InsertarAccion(QAction *pAction);                              // not owned
    void InsertarAcciones(QList<QAction *> const &acciones);

signals:
    void numPaginaChanged(quint32 nNuevaPagina);

public slots:
    void onPrimeraPagina();
    void onUltimaPagina();
    void onPaginaAnterior();
    void onPaginaSiguiente();
    void onPaginaSlider(int nPos);
    void onPaginaTextEdit();
    void onCambioOrientacionToolbar(Qt::Orientation Orientacion);

private:
    void AddEspacio();
    // The slot takes no arguments, so onPaginaSlider(int) cannot be passed here.
    QAction *AddBoton(QString const &szIcono, QKeySequence const &teclas, void (VCPaginadorToolbar::*slot)());
    void RefrescaTotal();
    void RefrescaInterfaz();

    QString labelInicial;
    QString labelFinal;
    unsigned int paginaActual = 0;
    unsigned int totalPaginas = 0;
    unsigned int flags = 0;

    // Parts; null when not built.
    QLabel *m_pLabelInicial = nullptr;
    QLabel *m_pLabelFinal = nullptr;
    QLabel *m_pLabelTotal = nullptr;
    QLineEdit *m_pEditNumero = nullptr;
    QSlider *m_pSlider = nullptr;
    QAction *m_pSeparadorSlider = nullptr;
    QAction *m_pPrimera = nullptr;
    QAction *m_pUltima = nullptr;
    QAction *m_pAnterior = nullptr;
    QAction *m_pSiguiente = nullptr;

    // An action can be deleted by its owner while it is listed here. Its QPointer then turns null,
    // so test each entry before use.
    QList<QPointer<QAction>> accionesExtra;
};
