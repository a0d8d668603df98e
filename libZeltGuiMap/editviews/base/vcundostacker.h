#pragma once
#include <QUndoStack>

// Pushes an undo command at the end of the scope, also after a return or an exception. Create it before the change, because
// the command takes its snapshot when it is created.
struct VCUndoStacker
{
    VCUndoStacker(QUndoStack *pUndoStack, QUndoCommand *pUndoCommand) : m_pUndoStack(pUndoStack), m_pUndoCommand(pUndoCommand) {}
    ~VCUndoStacker() { m_pUndoStack->push(m_pUndoCommand); }
    Q_DISABLE_COPY(VCUndoStacker)

    QUndoStack *m_pUndoStack;
    QUndoCommand *m_pUndoCommand;
};
