<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCBusquedaPalabrasDlg</name>
    <message>
        <source>Búsqueda por palabras</source>
        <translation>按单词查找</translation>
    </message>
    <message>
        <source>Palabras a buscar:</source>
        <translation>要查找的单词：</translation>
    </message>
    <message>
        <source>Búsqueda por trozos de palabras</source>
        <translation>按单词片段查找</translation>
    </message>
    <message>
        <source>Trozos de palabras a buscar:</source>
        <translation>要查找的单词片段：</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>No hay ninguna palabra</source>
        <translation>没有输入任何单词</translation>
    </message>
</context>
<context>
    <name>VCCestaDlg</name>
    <message>
        <source>Mover los seleccionados</source>
        <translation>移动所选记录</translation>
    </message>
    <message>
        <source>Copiar los seleccionados</source>
        <translation>复制所选记录</translation>
    </message>
    <message>
        <source>Quita de la cesta los seleccionados</source>
        <translation>从收集篮中移除所选记录</translation>
    </message>
    <message>
        <source>Seleccionar todos</source>
        <translation>全选</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Cestas de %1</source>
        <translation>%1 的收集篮</translation>
    </message>
</context>
<context>
    <name>VCCestaDock</name>
    <message>
        <source>Cestas de %1</source>
        <translation>%1 的收集篮</translation>
    </message>
</context>
<context>
    <name>VCListProModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCModeloDeCeldas</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>No se ha podido copiar la selección</source>
        <translation>无法复制所选内容</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>正在复制所选内容...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>新增%1的记录</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>无法向 %1 添加记录</translation>
    </message>
    <message>
        <source>Al dejar la fila se guardará lo que usted ha escrito. Con Escape queda lo del otro usuario.</source>
        <translation>离开该行时将保存您输入的内容。按 Esc 则保留其他用户保存的内容。</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>其他人正在使用 %1 的这条记录</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>记录正在使用中</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>无法修改 %1 的记录</translation>
    </message>
</context>
<context>
    <name>VCPVControl</name>
    <message>
        <source>Exportar a xml</source>
        <translation>导出为 XML</translation>
    </message>
    <message>
        <source>Ficheros xml (*.xml)</source>
        <translation>XML 文件 (*.xml)</translation>
    </message>
    <message>
        <source>Fichero xml guardado correctamente:
%1</source>
        <translation>XML 文件已保存：
%1</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas</source>
        <translation>无法读取全部记录</translation>
    </message>
    <message>
        <source>Error al abrir el fichero %1:
%2.</source>
        <translation>无法写入文件 %1：
%2。</translation>
    </message>
    <message>
        <source>Vistas alternativas</source>
        <translation>其他视图</translation>
    </message>
</context>
<context>
    <name>VCPVControlAlternadorLista</name>
    <message>
        <source>Siguiente</source>
        <translation>下一个</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>上一个</translation>
    </message>
</context>
<context>
    <name>VCPVControlLista</name>
    <message>
        <source>Ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>Modificar campo si...</source>
        <translation>按条件修改字段...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Modifica campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Nuevo contenido:</source>
        <translation>新内容：</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>&quot;%1&quot; no es un contenido de %2</source>
        <translation>“%1”不是%2的有效内容</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
</context>
<context>
    <name>VCPVControlPrintPreview</name>
    <message>
        <source>Ordenar informe</source>
        <translation>排序报表</translation>
    </message>
</context>
<context>
    <name>VCRunViewLista</name>
    <message>
        <source>Procesos de &amp;ficha</source>
        <translation>记录过程(&amp;D)</translation>
    </message>
    <message>
        <source>Procesos de &amp;lista</source>
        <translation>列表过程(&amp;L)</translation>
    </message>
</context>
<context>
    <name>VCTabladirModel</name>
    <message>
        <source>Baja ficha %1: %2</source>
        <translation>删除记录 %1：%2</translation>
    </message>
    <message>
        <source>Error al eliminar ficha de: %1</source>
        <translation>无法删除 %1 的记录</translation>
    </message>
</context>
<context>
    <name>VCTabladirRunView</name>
    <message>
        <source>Ctrl+Shift+C</source>
        <translation>Ctrl+Shift+C</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar: %1</source>
        <translation>确定要删除 %1 吗？</translation>
    </message>
</context>
</TS>
