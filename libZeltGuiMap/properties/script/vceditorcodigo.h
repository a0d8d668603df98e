#pragma once
#include <Qsci/qsciscintilla.h>

class QsciAPIs;
class VCBankDirSelectFileDialog;

// How new editors of code begin; for the life of the process, not stored.
struct VCAjustesEditorCodigo
{
    static inline int m_nDefaultZoom = 0;                    // -8 to 16
    static inline QsciScintilla::FoldStyle m_nDefaultFoldStyle = QsciScintilla::BoxedTreeFoldStyle;
    static inline QsciScintilla::EolMode m_nDefaultEolMode = QsciScintilla::EolUnix;
    static inline bool m_bDefaultAutoIndent = true;
};

// The text of a script, a page or a JavaScript formula, with the colours and the completion of its file extension.
class VCEditorCodigo : public QsciScintilla
{
    Q_OBJECT
public:
    explicit VCEditorCodigo(QString const &szExtension, QWidget *pParent = nullptr, bool bFormula = false);
    ~VCEditorCodigo() override;

    void SetPlegado(FoldStyle eEstilo);
    void NumeraLineas(bool bSet);
    void InsertaEnCursor(QString const &szTexto);            // the cursor ends behind it
    void InsertaInclude(VCBankDirSelectFileDialog const &aceptado);          // as the first line

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;

private:
    void CreaLexer(QString const &szExtension, bool bFormula);
    void CargaApis(QsciLexer *pLexer, QString const &szExtension, bool bFormula);

    QsciAPIs *m_pEnPreparacion = nullptr;                    // on a thread of its own; null once it is done
};
