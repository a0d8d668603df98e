<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>AyudaComando</name>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1（可选）</translation>
    </message>
    <message>
        <source>Si la variable no existe, se crea.</source>
        <translation>变量不存在时会自动创建。</translation>
    </message>
    <message>
        <source>Puede usarse con cualquier origen.</source>
        <translation>可用于任何来源。</translation>
    </message>
    <message>
        <source>Origen que necesita: %1.</source>
        <translation>所需来源：%1。</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, con el mismo origen.</source>
        <translation>含嵌套行，来源不变。</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen depende del objeto elegido.</source>
        <translation>含嵌套行，其来源取决于所选对象。</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una ficha.</source>
        <translation>含嵌套行，其来源为一条记录。</translation>
    </message>
    <message>
        <source>Tiene líneas anidadas, cuyo origen es una lista.</source>
        <translation>含嵌套行，其来源为一个列表。</translation>
    </message>
    <message>
        <source>Necesita la interfaz: no se ejecuta en segundo plano ni en el servidor.</source>
        <translation>需要界面：不能在后台或服务器上运行。</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>参数</translation>
    </message>
</context>
<context>
    <name>VCComandosDlg</name>
    <message>
        <source>Selección de comando de instrucción</source>
        <translation>选择指令的命令</translation>
    </message>
    <message>
        <source>Filtro:</source>
        <translation>筛选：</translation>
    </message>
</context>
<context>
    <name>VCComandosModel</name>
    <message>
        <source>Grupos y comandos</source>
        <translation>分组和命令</translation>
    </message>
</context>
<context>
    <name>VCDebugProcesosView</name>
    <message>
        <source>Variables locales</source>
        <translation>局部变量</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>全局变量</translation>
    </message>
    <message>
        <source>%1: %2</source>
        <translation>%1：%2</translation>
    </message>
</context>
<context>
    <name>VCDebugVariablesModel</name>
    <message>
        <source>Tipo</source>
        <translation>类型</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>VCListado</name>
    <message>
        <source>No se ha podido imprimir el documento</source>
        <translation>无法打印文档</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>PDF Document</source>
        <translation>PDF 文档</translation>
    </message>
    <message>
        <source>No se ha podido escribir el fichero %1: %2</source>
        <translation>无法写入文件 %1：%2</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionEditor</name>
    <message>
        <source>Este comando no puede usarse aquí.</source>
        <translation>此命令不能在此处使用。</translation>
    </message>
    <message>
        <source>Ayuda (%1)</source>
        <translation>帮助（%1）</translation>
    </message>
    <message>
        <source>Parámetros</source>
        <translation>参数</translation>
    </message>
    <message>
        <source>%1 (opcional)</source>
        <translation>%1（可选）</translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesEditView</name>
    <message>
        <source>Instrucciones</source>
        <translation>指令</translation>
    </message>
    <message>
        <source>Instrucción</source>
        <translation>指令</translation>
    </message>
    <message>
        <source>Ayuda</source>
        <translation>帮助</translation>
    </message>
    <message>
        <source>Añadir línea</source>
        <translation>添加行</translation>
    </message>
    <message>
        <source>Añadir línea (%1, %2, %3)</source>
        <translation>添加行（%1、%2、%3）</translation>
    </message>
    <message>
        <source>Insertar línea</source>
        <translation>插入行</translation>
    </message>
    <message>
        <source>Insertar línea (%1 ó %2)</source>
        <translation>插入行（%1 或 %2）</translation>
    </message>
    <message>
        <source>Borrar línea</source>
        <translation>删除行</translation>
    </message>
    <message>
        <source>Activar/Desactivar línea</source>
        <translation>启用/禁用行</translation>
    </message>
    <message>
        <source>Expandir todo el árbol</source>
        <translation>全部展开</translation>
    </message>
    <message>
        <source>Contraer todo el árbol</source>
        <translation>全部折叠</translation>
    </message>
    <message>
        <source>Expandir rama</source>
        <translation>展开分支</translation>
    </message>
    <message>
        <source>Contraer rama</source>
        <translation>折叠分支</translation>
    </message>
    <message>
        <source>Seleccionar todo</source>
        <translation>全选</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>打印到 PDF 文件</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>切换断点</translation>
    </message>
    <message>
        <source>Eliminar todos los puntos de interrupción</source>
        <translation>清除所有断点</translation>
    </message>
    <message>
        <source>%1 de %2</source>
        <translation>%2 的%1</translation>
    </message>
    <message>
        <source>Instrucción | Origen - </source>
        <translation>指令 | 来源 - </translation>
    </message>
</context>
<context>
    <name>VCMapInstruccionesModel</name>
    <message>
        <source>Descripcion</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Parámetro %1</source>
        <translation>参数 %1</translation>
    </message>
    <message>
        <source>Modificar %1</source>
        <translation>修改%1</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoTreeEditView</name>
    <message>
        <source>Esta seguro de eliminar los objetos</source>
        <translation>确定要删除这些对象吗？</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEditView</name>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Nuevo campo</source>
        <translation>新建字段</translation>
    </message>
    <message>
        <source>Nuevo enlace a maestro</source>
        <translation>新建主表链接</translation>
    </message>
    <message>
        <source>Nuevo enlace a estatica</source>
        <translation>新建静态表链接</translation>
    </message>
    <message>
        <source>Nuevo índice</source>
        <translation>新建索引</translation>
    </message>
    <message>
        <source>Nuevo índice del campo</source>
        <translation>为该字段新建索引</translation>
    </message>
    <message>
        <source>Nueva actualización</source>
        <translation>新建更新</translation>
    </message>
    <message>
        <source>Nueva actualización de un total del maestro (elija antes el campo que enlaza con él)</source>
        <translation>新建主表合计的更新（请先选择链接到主表的字段）</translation>
    </message>
    <message>
        <source>Nuevo trigger</source>
        <translation>新建触发器</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>删除子对象</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero pdf</source>
        <translation>打印到 PDF 文件</translation>
    </message>
    <message>
        <source>Triggers</source>
        <translation>触发器</translation>
    </message>
    <message>
        <source>Esta tabla ya tiene definidos todos los tipos de trigger disponibles</source>
        <translation>此表已定义所有类型的触发器</translation>
    </message>
    <message>
        <source>Seleccione el tipo de trigger:</source>
        <translation>请选择触发器类型：</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaEditView</name>
    <message>
        <source>Tablas estaticas</source>
        <translation>静态表</translation>
    </message>
    <message>
        <source>Nuevo ítem</source>
        <translation>新建项</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>删除子对象</translation>
    </message>
</context>
<context>
    <name>VCMapTablaEstaticaModel</name>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
</context>
<context>
    <name>VCMapTablaModel</name>
    <message>
        <source>Tipo</source>
        <translation>类型</translation>
    </message>
    <message>
        <source>Long.</source>
        <translation>长度</translation>
    </message>
    <message>
        <source>Enlace</source>
        <translation>链接</translation>
    </message>
    <message>
        <source>%1 Indice: %2</source>
        <translation>%1 索引：%2</translation>
    </message>
</context>
</TS>
