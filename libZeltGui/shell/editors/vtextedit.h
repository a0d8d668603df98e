/*
 * Declares a widget based on QMainWindow, so that toolbars can be docked around one central
 * VCTextEdit. Callers use the capitalised methods or the lower-case public slots, which can also
 * be invoked by name through the meta-object. The private slots work in two directions: the
 * OnText...() ones carry a user's choice into the text, the others bring the state of the text or
 * the clipboard back to the buttons and boxes.
 */
#pragma once
#include <QMainWindow>
class QAction;
class QActionGroup;
class QComboBox;
class QFontComboBox;
class QTextCharFormat;
class VCTextEdit;

// An editor of rich or plain text with its toolbars, for use in forms and dialogs.
class VTextEdit : public QMainWindow
{
    Q_OBJECT
    Q_PROPERTY(bool readOnly READ IsReadOnly WRITE SetReadOnly)
    Q_PROPERTY(bool modified READ IsModified WRITE SetModified)
    Q_PROPERTY(bool acceptRichText READ AceptaTextoEnriquecido)
    Q_PROPERTY(bool focus READ TieneFocoEditor)
public:
    explicit VTextEdit(QWidget *pParent = nullptr);

    VCTextEdit *GetTextEdit() const { return m_pTexto; }
    void SetText(QString const &szTexto);
    QString GetText() const;                  // HTML if rich text is accepted; empty for an empty document
    void SetAceptaTextoEnriquecido(bool bEnriquecido);
    bool AceptaTextoEnriquecido() const;
    void SetReadOnly(bool bSoloLectura);
    bool IsReadOnly() const;
    void SetModified(bool bModificado);
    bool IsModified() const;
    // Looks at the inner editor only: false while the size box of a toolbar has the focus.
    bool TieneFocoEditor() const;

    bool eventFilter(QObject *pObjeto, QEvent *pEvento) override;
    // QMainWindow would otherwise offer a right-click menu that switches toolbars on and off,
    // regardless of m_bVerToolBars.
    QMenu *createPopupMenu() override { return nullptr; }

public slots:
    QString text() { return GetText(); }
    // Goes through SetText(), so it also clears the modified flag.
    void setText(QString szText) { SetText(szText); }
    void append(QString szText);
    void clear();
    void selectAll();
    void zoomIn(int nRange);
    void zoomIn() { zoomIn(1); }
    void zoomOut(int nRange);
    void zoomOut() { zoomOut(1); }
    void cut();
    void copy();
    void paste();
    void redo();
    void undo();
    bool canPaste();
    void setContextMenuEnabled(bool bEnabled);
    void showAllToolBars();
    void hideAllToolBars();
    void showStyleToolBar();
    void hideStyleToolBar();
    void showFormatToolBar();
    void hideFormatToolBar();
    void showAlignToolBar();
    void hideAlignToolBar();
    void showListToolBar();
    void hideListToolBar();

signals:
    // Passed on from the inner editor. SetText() sets it off too, before it clears the modified
    // flag.
    void textChanged();

protected:
    void focusInEvent(QFocusEvent *pEvento) override;

private slots:
    void OnTextNegrita();
    void OnTextSubrayado();
    void OnTextCursiva();
    void OnTextFamily(QString f);
    void OnTextSize(QString p);
    void OnTextLista(QAction *pAction);
    void OnTextColor();
    void OnTextAlign(QAction *pAction);
    void currentCharFormatChanged(QTextCharFormat format);
    void cursorPositionChanged();
    void clipboardDataChanged();
    void onCopyAvailable(bool bAvail);

private:
    void CreaAcciones();
    void CreaMenu();
    void CreaToolBars();
    void VerGrupo(QActionGroup *pGrupo, QToolBar *pToolBar, bool bVer);
    void mergeFormatOnWordOrSelection(QTextCharFormat const &formato);
    void MuestraFuente(QFont const &fuente);
    void MuestraColor(QColor const &color);
    void MuestraAlineacion();

    // A child of this widget, so Qt deletes it.
    VCTextEdit *m_pTexto;
    QToolBar *m_pToolBarEstilo = nullptr;
    QToolBar *m_pToolBarFormato = nullptr;
    QToolBar *m_pToolBarEdicion = nullptr;
    QToolBar *m_pToolBarAlineacion = nullptr;
    QToolBar *m_pToolBarLista = nullptr;
    bool m_bVerToolBars = true;               // false: showStyleToolBar() etc. show no toolbar
    bool m_bMenuContexto = true;
    // The two boxes are null until CreaToolBars() has run.
    QFontComboBox *m_pFuente = nullptr;
    QComboBox *m_pTam = nullptr;
    // The actions and groups have no initial value: CreaAcciones() must set them before another
    // method uses them.
    QAction *m_pNegrita, *m_pSubrayado, *m_pCursiva, *m_pColor;
    QAction *m_pIzquierda, *m_pCentro, *m_pDerecha, *m_pJustificado;
    QAction *m_pNumeracion, *m_pVinetas;
    QAction *m_pDeshacer, *m_pRehacer, *m_pCortar, *m_pCopiar, *m_pPegar;
    QActionGroup *m_pGrupoEstilo, *m_pGrupoAlineacion, *m_pGrupoLista;
};
