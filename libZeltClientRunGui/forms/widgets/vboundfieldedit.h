#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QAbstractSpinBox>
#include <QPointer>
#include <memory>

class QTimer;
class VCClientFicha;
class VCDato;
class VCEditorPopup;
class VCFicha;
class VCFormula;
class VCMapObjeto;
class VCPVControlLista;
class VCProcesador;
class VRegister;

// Edits a field that points to a record of another table, or to an item of a static one, by a field of that record: what is
// typed looks it up, the arrows go to the next one. It works on a copy of the record that it is given; whoever hears
// valueChanged() takes the result back.
class VBoundFieldEdit : public QAbstractSpinBox
{
    Q_OBJECT
public:
    explicit VBoundFieldEdit(QWidget *pParent = nullptr);
    ~VBoundFieldEdit() override;

    // The object: a field, or a control or a column whose content names one. The processor may be null.
    void Init(VCMapObjeto const *pObjeto, VCProcesador *pProcesador);
    void SetFicha(VCClientFicha *pFicha);                 // null: nothing to edit
    bool GetFichaMaestro(VCClientFicha *pFicha);          // into the pointer field of that record
    void GetDatoCampoFicha(VCDato &dato) const;           // what the field holds now
    void GetDatoCampoFicha(QVariant &valor) const;

    void SetAutocompletar(bool bAutocompletar);
    void SetModoValidar(int nModo);                       // EMIModoValidarEnlazado
    bool IsValid() const;
    bool EstaTecleando() const;                           // what is typed has still to be looked up

    void stepBy(int nPasos) override;
    void clear() override;
    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;

    bool EsVisibleVistaDatos() const;
    // Enter and Escape belong first to the open list. True: it has used the key.
    bool onEnterReturnPressAndEsVisibleVistaDatos();
    bool onEscapePressAndEsVisibleVistaDatos();

public slots:
    void onEditingFinished();
    bool getMasterRegister(VRegister *pRegister);         // a copy of the record found
    bool setMasterRegister(VRegister *pRegister);         // chooses that one
    // --- The list that drops below the edit, when its control names one (vboundfieldedit_lista.cpp) ---
    void RunVistaDatos();                                 // opens it, or closes it
    void updateListDataView();                            // reads it anew
    bool hasListDataView() { return !m_idVista.IsEmpty(); }
    void showPopup();
    void hidePopup();

signals:
    void valueChanged();

protected:
    StepEnabled stepEnabled() const override;
    void initStyleOption(QStyleOptionSpinBox *pOpcion) const;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;
    void focusInEvent(QFocusEvent *pEvento) override;
    void focusOutEvent(QFocusEvent *pEvento) override;
    void wheelEvent(QWheelEvent *pEvento) override;

private slots:
    void onTextEdited();
    void setFocusBack();

private:
    void LeeAjustes();
    VCDato CalcularFormula(VCFormula const &formula) const;
    void UpdateControl();
    QString GetTextoActual();
    bool TieneFormatoNumerico() const;
    void FormateaNumero(QString &szTexto, bool bPoner) const;

    void UpdateData();
    bool FinalEdicion();
    void clearData();
    void Vacia();
    bool HayMaestro() const;
    VCFicha *TicarMaestroControl(int nModo, bool bParcial);
    bool ComparaMaestro(QString szTecleado, QString szHallado, VCMapObjeto const *pIndice, bool bParcial) const;
    VCMapObjeto const *BuscaItemTablaEstatica(QString szTexto, bool bParcial) const;
    VCMapObjeto const *GetItemActual() const;

    VCMapObjeto const *CalculaSubindexador() const;
    VCMapObjeto const *GetIndiceSubindexador(VCMapObjeto const *pSubindexador) const;
    void ResuelveSubindexador(VCMapObjeto const *pSubindexador, bool bVaciar) const;
    bool CompruebaSubindexador(VCMapObjeto const *pSubindexador) const;
    template <typename Visita> void RecorreSubindexador(VCMapObjeto const *pSubindexador, Visita visita) const;

    bool CreaVistaDatos();
    void DoBusquedaVistaDatos();
    QByteArray GetClaveSubindexador(VCMapObjeto const *pIndice) const;
    void EditToVistaDatos();
    void VistaDatosToEdit();

    VCMapObjeto const *m_pObjeto = nullptr;               // what Init got; not owned
    VCProcesador *m_pProcesador = nullptr;                // not owned
    std::unique_ptr<VCClientFicha> m_pFicha;              // the copy; null without a record
    VCIdentificadorPrimario m_idPuntero;
    VCIdentificadorPrimario m_idContenido;                // of the linked table; empty: the pointer's own value is shown
    int m_nCampo = -1;                                    // the pointer field's place
    VCFicha *m_pMaestro = nullptr;                        // the record found last: the copy's
    VCMapObjeto const *m_pEstatica = nullptr;             // the static table that the field points into
    VCMapObjeto const *m_pSubindexador = nullptr;         // limits the records by fields of the edited one
    bool m_bNumerico = false;                             // the content field holds numbers
    bool m_bAutocompletar = true;
    int m_nModoValidar = 0;
    int m_nFormato = 0;
    int m_nDecimales = -1;                                // as the formatted number has them; -1: as it comes
    QString m_szPrefijo;
    QString m_szSufijo;
    QTimer *m_pTimer;                                     // runs while the user is typing
    bool m_bDevolverFoco = false;                         // the text is not valid: it comes back
    bool m_bDejaSalir = false;                            // another edit has got the focus back from here

    VCIdentificadorTotal m_idVista;                       // what the list is shown in; empty: there is none
    VCEditorPopup *m_pPopup = nullptr;                    // a child; null until it is first opened
    QPointer<VCPVControlLista> m_pLista;                  // in the popup
    VCMapObjeto const *m_pIndiceLista = nullptr;          // by which the list was read last …
    QByteArray m_claveLista;                              // … and the beginning of the keys in it
    bool m_bListaSucia = true;                            // to be read when it opens
    bool m_bEligiendo = false;                            // the list follows the edit: that is no choice
};
