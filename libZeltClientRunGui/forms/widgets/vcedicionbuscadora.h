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

// Base of the fields in which the user selects a record of another table by typing, for example, its code or name. The field
// looks up the text half a second after the last key, or without autocompletion only when the user presses Return or leaves
// the field. Up and Down select the records before and after it.
//
// If the field's map object names a view, F4 opens this view below the field: it lists the
// records from which the user can choose.
//
// A subindexer (Subindexador, a child of the field's map object) limits these records, for example to the vehicles of one
// client. Its formulas give the values of the first parts of an index, and only records with these values are found.
class VCEdicionBuscadora : public QAbstractSpinBox, public VTecleable
{
    Q_OBJECT
public:
    void SetAutocompletar(bool bAutocompletar);
    void TimerStart();
    void TimerStop();
    bool EstaTecleando() const;                           // true: no record found yet for the typed text
    virtual bool FinalEdicion() = 0;                      // looks up the text. False: found no such record
    // Ends typing. True: the text named no record and was deleted, and the user hasn't gone to another field since. A
    // caller that keeps him in this field must call Olvida().
    bool AcabaDeVaciarse();
    bool LeeLoTecleado() override { return true; }        // no text is invalid
    void Olvida() override;                               // the text doesn't count as typed any more

    bool EsVisibleVistaDatos() const;
    // Enter and Escape first close an open list. Escape also selects the record from before typing if the text names none.
    // True: the key was used for this.
    bool onEnterReturnPressAndEsVisibleVistaDatos();
    bool onEscapePressAndEsVisibleVistaDatos();

public slots:
    virtual void onEditingFinished() = 0;
    void RunVistaDatos();                                 // opens the list, or closes it
    void updateListDataView();                            // reads the list again, at the latest when it opens
    bool hasListDataView() { return !m_idVista.IsEmpty(); }
    void showPopup();
    void hidePopup();

signals:
    void valueChanged();

protected:
    explicit VCEdicionBuscadora(QWidget *pParent);
    bool Busca();                                         // calls FinalEdicion(); an open list stays open

    // --- Implemented by derived classes ---
    virtual VCClientFicha const *GetFichaBuscada() const = 0;            // a record of the table to search; null: no table
    virtual unsigned int GetDirElegido() const = 0;       // number of the selected record; 0: none
    virtual void Elige(VCClientFicha &elegida) = 0;       // selects that record and shows it
    virtual VCMapObjeto const *CalculaIndice() = 0;       // returns the index to search, and sets m_pSubindexador; null: no index
    virtual VCDato CalculaEnSubindexador(VCFormula const &formula) const = 0;
    virtual bool LlenaVistaDatos(VCTabladir &candidatas) const;          // reads the list. False: the search has failed

    QList<VCMapObjeto const *> GetSubindexadoresActivos() const;
    VCMapObjeto const *GetIndiceSubindexador() const;
    void ResuelveSubindexador(VCRegistro &registro) const;               // sets the fields for which the subindexer has formulas
    bool CompruebaSubindexador(VCRegistro const &registro) const;        // true: these fields have the values of the formulas
    // Looks for the record that the text names: hallada, which the search has found, or another one with the same key in
    // pIndice. True: hallada contains this record now. Without pIndice checks only hallada.
    bool EsLaTecleada(VCClientFicha &hallada, int nCampo, QString const &szTecleado, VCMapObjeto const *pIndice,
                      std::function<bool(QString const &szSuyo, bool bEntero)> const &coincide) const;
    static QString SinAcentos(QString szTexto);           // returns the text in capitals without accents
    static bool EsCampoNumerico(VCMapObjeto const *pCampo);

    bool CreaVistaDatos();                                // creates the list at the first call. False: there is none
    void PonListaEnVista(VCTabladir *pTabladir);          // takes ownership
    void EditToVistaDatos();
    // Selects the list's current record. bAunLaMisma: also if the field contains it already, to replace what is typed.
    void VistaDatosToEdit(bool bAunLaMisma = false);
    void DescartaTexto();                                 // for a text that names no record: informs the user and deletes it
    // True: what the user types next goes into this field.
    bool SigueEnEl() const { return hasFocus() || (EstaEnOtroPrograma() && window()->focusWidget() == this); }
    static void AvisaDespues(VCMotivoFallo const &motivo);
    // True: a message about a failed search will appear soon, or is open. Texts aren't looked up meanwhile: the message
    // takes the focus, which would start another search.
    static inline bool s_bAvisa = false;

    StepEnabled stepEnabled() const override;
    void initStyleOption(QStyleOptionSpinBox *pOpcion) const;
    bool event(QEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;

    VCMapObjeto const *m_pObjeto = nullptr;               // control, column or field that defines this field; not owned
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
    bool EligeDir(unsigned int nDir);                     // false: the record can't be read

    QTimer *m_pTimer;                                     // looks up the text after a pause in typing
    VCEditorPopup *m_pPopup = nullptr;                    // child of this object
    VCMapObjeto const *m_pIndiceLista = nullptr;          // index by which the list was last read
    bool m_bListaSucia = true;                            // the list must be read when it opens
    unsigned int m_nDirAntes = 0;                         // record selected before typing; preferred among equal names
    std::optional<unsigned int> m_hallada;                // record number found while typing; no value: typing hasn't begun
    bool m_bTecleado = false;                             // typed since the list opened: Return doesn't select its first row
    bool m_bCompone = false;                              // an input method is composing a text
    bool m_bEligiendo = false;                            // true: the field sets the list's current record, not the user
    bool m_bElegida = false;                              // currentChanged() has already handled the click in the list
    QWidget const *m_pFocoAlVaciarse = nullptr;           // focus when the text was deleted: this field, a button, or null
};
