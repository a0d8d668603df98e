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

// Base of the edits that look a record up by what is typed, half a second after the last key, and go to the next one with the
// arrows. When their control names a view, the candidates drop below them in it.
//
// A subindexer of the control limits those: the first parts of an index have the values of its formulas.
class VCEdicionBuscadora : public QAbstractSpinBox, public VTecleable
{
    Q_OBJECT
public:
    void SetAutocompletar(bool bAutocompletar);
    void TimerStart();
    void TimerStop();
    bool EstaTecleando() const;                           // what is typed has still to be looked up
    virtual bool FinalEdicion() = 0;                      // looks it up. False: there is no such record
    // Its text named none, and whoever typed it has been nowhere else since. Who stops him there calls Olvida().
    bool AcabaDeVaciarse();
    bool LeeLoTecleado() override { return true; }        // any text may be looked up
    void Olvida() override;                               // its form shows the record again

    bool EsVisibleVistaDatos() const;
    // Enter and Escape belong first to the open list. True: it has used the key.
    bool onEnterReturnPressAndEsVisibleVistaDatos();
    bool onEscapePressAndEsVisibleVistaDatos();

public slots:
    virtual void onEditingFinished() = 0;
    void RunVistaDatos();                                 // opens the list, or closes it
    void updateListDataView();                            // reads it anew
    bool hasListDataView() { return !m_idVista.IsEmpty(); }
    void showPopup();
    void hidePopup();

signals:
    void valueChanged();

protected:
    explicit VCEdicionBuscadora(QWidget *pParent);
    bool Busca();                                         // FinalEdicion(), and an open list stays so

    // --- What each provides ---
    virtual VCClientFicha const *GetFichaBuscada() const = 0;            // any of the table that it looks in; null: there is none
    virtual unsigned int GetDirElegido() const = 0;       // 0: none
    virtual void Elige(VCClientFicha &elegida) = 0;       // and shows it
    virtual VCMapObjeto const *CalculaIndice() = 0;       // and the subindexer, as things are now; null without any
    virtual VCDato CalculaEnSubindexador(VCFormula const &formula) const = 0;
    virtual bool LlenaVistaDatos(VCTabladir &candidatas) const;          // false: the search has failed

    QList<VCMapObjeto const *> GetSubindexadoresActivos() const;
    VCMapObjeto const *GetIndiceSubindexador() const;
    void ResuelveSubindexador(VCRegistro &registro) const;               // gives it those values
    bool CompruebaSubindexador(VCRegistro const &registro) const;        // whether it has them
    // Whether the search has found it, or else another record with the same key, which is read then. Without an index only that one.
    bool EsLaTecleada(VCClientFicha &hallada, int nCampo, QString const &szTecleado, VCMapObjeto const *pIndice,
                      std::function<bool(QString const &szSuyo, bool bEntero)> const &coincide) const;
    static QString SinAcentos(QString szTexto);           // in capitals
    static bool EsCampoNumerico(VCMapObjeto const *pCampo);

    bool CreaVistaDatos();                                // unless it has it already
    void PonListaEnVista(VCTabladir *pTabladir);          // takes it
    void EditToVistaDatos();
    void VistaDatosToEdit(bool bAunLaMisma = false);      // in place of what is being typed
    void DescartaTexto();                                 // it names no record
    // What he types next goes on from here.
    bool SigueEnEl() const { return hasFocus() || (EstaEnOtroPrograma() && window()->focusWidget() == this); }
    static void AvisaDespues(VCMotivoFallo const &motivo);
    static inline bool s_bAvisa = false;                  // a box that takes the focus: what stands there isn't looked up again for that

    StepEnabled stepEnabled() const override;
    void initStyleOption(QStyleOptionSpinBox *pOpcion) const;
    bool event(QEvent *pEvento) override;
    void keyPressEvent(QKeyEvent *pEvento) override;
    void mousePressEvent(QMouseEvent *pEvento) override;
    void paintEvent(QPaintEvent *pEvento) override;
    void resizeEvent(QResizeEvent *pEvento) override;

    VCMapObjeto const *m_pObjeto = nullptr;               // the control, column or field that it was made for; not owned
    VCMapObjeto const *m_pSubindexador = nullptr;         // the one that applies now
    bool m_bAutocompletar = true;
    VCIdentificadorTotal m_idVista;                       // what the list is shown in; empty: there is none
    QPointer<VCPVControlLista> m_pLista;                  // in the popup; null until it is first needed
    QByteArray m_claveLista;                              // how the keys begin of the records in it
    bool m_bListaFija = false;                            // it is not read from the index

private:
    template <typename Visita> void RecorreSubindexador(Visita visita) const;
    QByteArray GetClaveSubindexador() const;
    void DoBusquedaVistaDatos();

    QTimer *m_pTimer;                                     // runs while the user is typing
    VCEditorPopup *m_pPopup = nullptr;                    // a child
    VCMapObjeto const *m_pIndiceLista = nullptr;          // by which the list was read last
    bool m_bListaSucia = true;                            // to be read when it opens
    unsigned int m_nDirAntes = 0;                         // what stood there before the typing: it goes before its namesakes
    std::optional<unsigned int> m_hallada;                // what the typing has found so far; none: it has not begun
    bool m_bTecleado = false;                             // since the list opened: Return doesn't take its first row
    bool m_bCompone = false;                              // an input method, at this moment
    bool m_bEligiendo = false;                            // the list follows the edit: that is no choice
    bool m_bElegida = false;                              // the list's current row: a handler may have emptied the edit since
    QWidget const *m_pFocoAlVaciarse = nullptr;           // itself, or the button that was pressed; null: another field
};
