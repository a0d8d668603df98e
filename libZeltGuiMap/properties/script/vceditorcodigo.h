#pragma once
#include <Qsci/qsciscintilla.h>

class QsciAPIs;
class VCBankDirSelectFileDialog;

// Initial settings of new code editors. They aren't stored, and are lost when the program ends.
struct VCAjustesEditorCodigo
{
    static inline int m_nDefaultZoom = 0;                    // -8 to 16
    static inline QsciScintilla::FoldStyle m_nDefaultFoldStyle = QsciScintilla::BoxedTreeFoldStyle;
    static inline QsciScintilla::EolMode m_nDefaultEolMode = QsciScintilla::EolUnix;
    static inline bool m_bDefaultAutoIndent = true;
};

// Editor for a script, a web page or a JavaScript formula. The file extension selects colours and completion.
class VCEditorCodigo : public QsciScintilla
{
    Q_OBJECT
public:
    explicit VCEditorCodigo(QString const &szExtension, QWidget *pParent = nullptr, bool bFormula = false);
    ~VCEditorCodigo() override;

    void SetPlegado(FoldStyle eEstilo);
    void NumeraLineas(bool bSet);
    void InsertaEnCursor(QString const &szTexto);            // leaves the cursor behind the text
    void InsertaInclude(VCBankDirSelectFileDialog const &aceptado);          // inserts an #include as the first line

protected:
    void keyPressEvent(QKeyEvent *pEvent) override;

private:
    void CreaLexer(QString const &szExtension, bool bFormula);
    void CargaApis(QsciLexer *pLexer, QString const &szExtension, bool bFormula);

    QsciAPIs *m_pEnPreparacion = nullptr;                    // has a thread of its own; null when it is ready
};
