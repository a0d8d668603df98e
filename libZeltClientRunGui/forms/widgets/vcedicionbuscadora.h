#pragma once
#include "campotecleado.h"
#include "model/values/vcidentificadortotal.h"
#include <QAbstractSpinBox>
#include <QPointer>
#include <functional>
#include <optional>

class QTimer;
class VCClientFicha;
class VCDato;
class VCEditorPopup;
class VCFormula;
class VCMapObjeto;
class VCMotivoFallo;
class VCPVControlLista;
class VCRegistro;
class VCTabladir;

// Base of the fields in which typing looks up a record, half a second after the last key. The arrows select the next
// record. If the control names a view, the field has a list of candidates, which opens below it in this view.
//
// A subindexer of the control limits the candidates: its formulas give the values of the first parts of an index.
class VCEdicionBuscadora : public QAbstractSpinBox, public VTecleable
{
    Q_OBJECT
public:
    void SetAutocompletar(bool bAutocompletar);
    void TimerStart();
    void TimerStop();
    bool EstaTecleando() const;                           // the typed text hasn't been looked up yet
    virtual bool FinalEdicion() = 0;                      // looks up the text. False: there is no such record
    // True: the text named no record and was deleted, and the user hasn't gone to another field since. If the
    // caller keeps him there, it must call Olvida().
    bool AcabaDeVaciarse();
    bool LeeLoTecleado() override { return true; }        // any text may be looked up
    void Olvida() override;                               // call it when the form shows its record again

    bool EsVisibleVistaDatos() const;
    // Enter and Escape first close an open list. True: the key was used for this.
    bool onEnterReturnPressAndEsVisibleVistaDatos();
    bool onEscapePressAndEsVisibleVistaDatos();

public slots:
    virtual void onEditingFinished() = 0;
    void RunVistaDatos();                                 // opens the list, or closes it
    void updateListDataView();                            // reads the list again
    bool hasListDataView() { return !m_idVista.IsEmpty(); }
    void showPopup();
    void hidePopup();

signals:
    void valueChanged();

protected:
    explicit VCEdicionBuscadora(QWidget *pParent);
    bool Busca();                                         // calls FinalEdicion(); an open list stays open

    // --- Implemented by derived classes ---
    virtual VCClientFicha const *GetFichaBuscada() const = 0;            // any record of the table that is searched; null: none
    virtual unsigned int GetDirElegido() const = 0;       // number of the selected record; 0: none
    virtual void Elige(VCClientFicha &elegida) = 0;       // selects that record and shows it
    virtual VCMapObjeto const *CalculaIndice() = 0;       // returns the index, and selects the subindexer; null: no index
    virtual VCDato CalculaEnSubindexador(VCFormula const &formula) const = 0;
    virtual bool LlenaVistaDatos(VCTabladir &candidatas) const;          // false: the search has failed

    QList<VCMapObjeto const *> GetSubindexadoresActivos() const;
    VCMapObjeto const *GetIndiceSubindexador() const;
    void ResuelveSubindexador(VCRegistro &registro) const;               // sets the values of the formulas
    bool CompruebaSubindexador(VCRegistro const &registro) const;        // true: the record has these values
    // Returns true if hallada, the record that the search has found, is the one that the text names. Otherwise reads
    // another record with the same key that is. Without pIndice there are no others.
    bool EsLaTecleada(VCClientFicha &hallada, int nCampo, QString const &szTecleado, VCMapObjeto const *pIndice,
                      std::function<bool(QString const &szSuyo, bool bEntero)> const &coincide) const;
    static QString SinAcentos(QString szTexto);           // also in capitals
    static bool EsCampoNumerico(VCMapObjeto const *pCampo);

    bool CreaVistaDatos();                                // creates the list at the first call. False: there is none
    void PonListaEnVista(VCTabladir *pTabladir);          // takes ownership
    void EditToVistaDatos();
    void VistaDatosToEdit(bool bAunLaMisma = false);      // selects the list's current record; replaces what is typed
    void DescartaTexto();                                 // informs the user that the text names no record; deletes it
    // True: what the user types next goes into this field.
    bool SigueEnEl() const { return hasFocus() || (EstaEnOtroPrograma() && window()->focusWidget() == this); }
    static void AvisaDespues(VCMotivoFallo const &motivo);
    // True: a message is about to take the focus. The text isn't looked up again because of that.
    static inline bool s_bAvisa = false;

    StepEnabled stepEnabled() const override;
    void initStyleOption(QStyleOptionSpinBox *pOpcion) const;
    bool event(QEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;

    VCMapObjeto const *m_pObjeto = nullptr;               // the control, column or field; not owned
    VCMapObjeto const *m_pSubindexador = nullptr;         // the active subindexer
    bool m_bAutocompletar = true;
    VCIdentificadorTotal m_idVista;                       // view for the list; empty: no list
    QPointer<VCPVControlLista> m_pLista;                  // the list in the popup; null until first needed
    QByteArray m_claveLista;                              // first bytes of the keys of the listed records
    bool m_bListaFija = false;                            // the list was set by a script, not read from the index

private:
    template <typename Visita> void RecorreSubindexador(Visita visita) const;
    QByteArray GetClaveSubindexador() const;
    void DoBusquedaVistaDatos();

    QTimer *m_pTimer;                                     // runs while the user is typing
    VCEditorPopup *m_pPopup = nullptr;                    // child of this object
    VCMapObjeto const *m_pIndiceLista = nullptr;          // index by which the list was last read
    bool m_bListaSucia = true;                            // the list must be read when it opens
    unsigned int m_nDirAntes = 0;                         // selected before typing; preferred among equal names
    std::optional<unsigned int> m_hallada;                // found while typing; no value: typing hasn't begun
    bool m_bTecleado = false;                             // typed since the list opened: Return doesn't select its first row
    bool m_bCompone = false;                              // an input method is composing a text
    bool m_bEligiendo = false;                            // the list follows the field: no selection by the user
    bool m_bElegida = false;                              // currentChanged() has already handled the click in the list
    QWidget const *m_pFocoAlVaciarse = nullptr;           // focus when the text was deleted: this field, a button, or null
};
