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

// Finds a record of a table: the user chooses an index and types a text or fills in a form, and the grid follows half a second later.
// The formulas of a locator's index fix the first parts of its keys.
class VCLocalizadorDlg : public QDialog
{
    Q_OBJECT
public:
    explicit VCLocalizadorDlg(QWidget *pParent = nullptr);

    // The processor computes those formulas, and stays the caller's. False: the locator lacks its table or its grid.
    bool Init(VCProcesador *pProcesador, VCMapObjeto const *pLocalizador);
    VCProcesadorFichaClient *CrearProcesadorFichaSalida();               // the caller's; its record is empty when none is selected

    void accept() override;                               // with a search still due, only what it finds by the text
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
        VCMapObjeto const *pDelLocalizador;               // null for one that is offered as it is
        VCPVControlFormulario *pFormulario;               // its page; null: the text's
    };

    VCIndiceLocalizador GetIndiceDe(VCEntrada const &entrada) const;
    VCMapObjeto const *GetMapIndice(VCMapObjeto const *pDelLocalizador) const;
    void AddIndicesDelLocalizador(VCMapObjeto const *pLocalizador);
    int AddTodosLosIndices();                             // the one to begin with
    void AddIndiceToCombo(VCEntrada const &entrada);
    VCPVControlFormulario *CrearFormulario(VCMapObjeto const *pFormulario);

    QList<VCDato> Resuelve(VCEntrada const &entrada) const;
    void ResuelveEnFormulario(VCEntrada const &entrada);
    void BuscaTexto(VCEntrada const &entrada);
    void BuscaFormulario(VCEntrada const &entrada);
    void BuscaFicha(VCEntrada const &entrada, VCIndiceLocalizador const &indice, VCClientFicha &ficha);
    void BuscaPalabras(VCIndiceLocalizador const &indice, QList<VCDato> const &palabras);
    void BuscaClave(VCIndiceLocalizador const &indice, QByteArray const &prefijo, QByteArray const &clave);
    bool EsLoTecleado(VCClientFicha const &hallada) const;       // and not only what follows in the index
    void MueveFila(int nTecla);

    VCProcesador *m_pProcesador = nullptr;
    QVector<VCEntrada> m_entradas;                        // of the combo
    QComboBox *m_pIndices;
    QStackedWidget *m_pPaginas;
    QLineEdit *m_pTexto;
    VCPVControlRejilla *m_pRejilla;
    QPushButton *m_pCerrar;
    QTimer m_timer;                                       // runs while a search is due
    std::optional<QByteArray> m_baLastBusParte;           // how the keys in the grid begin; none: it is to be filled
};
