#pragma once
#include "model/values/vcdato.h"
#include <QDialog>
#include <QTimer>
#include <QVector>
#include <optional>

class QComboBox;
class QLineEdit;
class QPushButton;
class QStackedWidget;
class VCClientFicha;
class VCIndiceLocalizador;
class VCMapObjeto;
class VCProcesador;
class VCProcesadorFichaClient;
class VCPVControlFormulario;
class VCPVControlRejilla;

// Dialog for finding a record of a table. The user selects an index, and types a text or fills in a form. The grid shows
// the result half a second later. A locator can have formulas that give the first parts of the keys.
class VCLocalizadorDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCLocalizadorDlg(QWidget *pParent = nullptr);

    // pProcesador computes these formulas; doesn't take ownership. False: the locator's table or grid is missing.
    bool Init(VCProcesador *pProcesador, VCMapObjeto const *pLocalizador);
    VCProcesadorFichaClient *CrearProcesadorFichaSalida();               // the caller owns it; empty if no record is selected

    void accept() override;                               // if a search is due, searches first, and accepts only a match
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

public slots:
    void onIndiceChanged(int nEntrada);
    void onInputTextoChanged(QString const &szTexto);
    void onInputFormularioChanged();
    void onSelectFichaRejilla(QModelIndex const &index);
    void onTimer();

private:
    struct VCEntrada
    {
        VCMapObjeto const *pIndice;
        VCMapObjeto const *pDelLocalizador;               // null: the index has no settings in the locator
        VCPVControlFormulario *pFormulario;               // page with the form; null: the page with the text
    };

    VCIndiceLocalizador GetIndiceDe(VCEntrada const &entrada) const;
    VCMapObjeto const *GetMapIndice(VCMapObjeto const *pDelLocalizador) const;
    void AddIndicesDelLocalizador(VCMapObjeto const *pLocalizador);
    int AddTodosLosIndices();                             // returns the place of the index to show first
    void AddIndiceToCombo(VCEntrada const &entrada);
    VCPVControlFormulario *CrearFormulario(VCMapObjeto const *pFormulario);

    QList<VCDato> Resuelve(VCEntrada const &entrada) const;
    void ResuelveEnFormulario(VCEntrada const &entrada);
    void BuscaTexto(VCEntrada const &entrada);
    void BuscaFormulario(VCEntrada const &entrada);
    void BuscaFicha(VCEntrada const &entrada, VCIndiceLocalizador const &indice, VCClientFicha &ficha);
    void BuscaPalabras(VCIndiceLocalizador const &indice, QList<VCDato> const &palabras);
    void BuscaClave(VCIndiceLocalizador const &indice, QByteArray const &prefijo, QByteArray const &clave);
    bool EsLoTecleado(VCClientFicha const &hallada) const;       // false: only the next record in the index
    void MueveFila(int nTecla);

    VCProcesador *m_pProcesador = nullptr;
    QVector<VCEntrada> m_entradas;                        // for the rows of m_pIndices
    QComboBox *m_pIndices;
    QStackedWidget *m_pPaginas;
    QLineEdit *m_pTexto;
    VCPVControlRejilla *m_pRejilla;
    QPushButton *m_pCerrar;
    QTimer m_timer;                                       // runs while a search is due
    std::optional<QByteArray> m_baLastBusParte;           // beginning of the keys in the grid; none: fill the grid again
};
