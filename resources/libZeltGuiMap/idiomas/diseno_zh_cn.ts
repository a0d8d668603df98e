<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCAvisoTablas</name>
    <message>
        <source>No se encuentra la tabla %1.</source>
        <translation>找不到表 %1。</translation>
    </message>
</context>
<context>
    <name>VCFormulario</name>
    <message>
        <source>Error. Formulario incluido dentro de si mismo</source>
        <translation>错误。表单包含了自身</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
</context>
<context>
    <name>VCMapDisenoEditView</name>
    <message>
        <source>Maquetar</source>
        <translation>排版</translation>
    </message>
    <message>
        <source>Nuevo control</source>
        <translation>新建控件</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Alinea izquierda</source>
        <translation>左对齐</translation>
    </message>
    <message>
        <source>Alinea derecha</source>
        <translation>右对齐</translation>
    </message>
    <message>
        <source>Alinea arriba</source>
        <translation>顶端对齐</translation>
    </message>
    <message>
        <source>Alinea abajo</source>
        <translation>底端对齐</translation>
    </message>
    <message>
        <source>Reparto horizontal</source>
        <translation>水平分布</translation>
    </message>
    <message>
        <source>Reparto vertical</source>
        <translation>垂直分布</translation>
    </message>
    <message>
        <source>Adjuntar horizontal</source>
        <translation>水平紧靠</translation>
    </message>
    <message>
        <source>Adjuntar vertical</source>
        <translation>垂直紧靠</translation>
    </message>
    <message>
        <source>Centrar horizontal</source>
        <translation>水平居中</translation>
    </message>
    <message>
        <source>Centrar vertical</source>
        <translation>垂直居中</translation>
    </message>
    <message>
        <source>Mismo ancho</source>
        <translation>相同宽度</translation>
    </message>
    <message>
        <source>Mismo alto</source>
        <translation>相同高度</translation>
    </message>
    <message>
        <source>Mismo tamaño</source>
        <translation>相同大小</translation>
    </message>
    <message>
        <source>Cuadrícula</source>
        <translation>网格</translation>
    </message>
    <message>
        <source>Mostrar dimensiones controles</source>
        <translation>显示控件边界</translation>
    </message>
</context>
<context>
    <name>VCMapFormularioEditView</name>
    <message>
        <source>Aplicar layouts</source>
        <translation>应用布局</translation>
    </message>
    <message>
        <source>Ctrl+Return</source>
        <translation>Ctrl+Return</translation>
    </message>
    <message>
        <source>Previsualizar</source>
        <translation>预览</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source> (%1)</source>
        <translation>（%1）</translation>
    </message>
    <message>
        <source>&amp;Visualización</source>
        <translation>显示(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Edición</source>
        <translation>编辑(&amp;D)</translation>
    </message>
    <message>
        <source>E&amp;ntrada</source>
        <translation>输入(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Contenedores</source>
        <translation>容器(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Layouts</source>
        <translation>布局(&amp;L)</translation>
    </message>
    <message>
        <source>Widgets &amp;JavaScript</source>
        <translation>JavaScript 部件(&amp;J)</translation>
    </message>
    <message>
        <source>Controles SVG</source>
        <translation>SVG 控件</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioControlesPage</name>
    <message>
        <source>Botones</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Bloque %1</source>
        <translation>区块 %1</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioFinPage</name>
    <message>
        <source>Pulse finalizar para crear el formulario:</source>
        <translation>单击“完成”以创建表单：</translation>
    </message>
    <message>
        <source>Nombre del formulario:</source>
        <translation>表单名称：</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>表：</translation>
    </message>
    <message>
        <source>Plantilla:</source>
        <translation>模板：</translation>
    </message>
    <message>
        <source>Posición botones:</source>
        <translation>按钮位置：</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioInicioPage</name>
    <message>
        <source>Generar layouts</source>
        <translation>生成布局</translation>
    </message>
    <message>
        <source>Bloque de botones</source>
        <translation>按钮区块</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>表：</translation>
    </message>
    <message>
        <source>Nombre (requerido):</source>
        <translation>名称（必填）：</translation>
    </message>
    <message>
        <source>Botones</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Posición:</source>
        <translation>位置：</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizard</name>
    <message>
        <source>Vacía</source>
        <translation>空白</translation>
    </message>
    <message>
        <source>1 bloque</source>
        <translation>1 个区块</translation>
    </message>
    <message>
        <source>2 vert.</source>
        <translation>2 竖排</translation>
    </message>
    <message>
        <source>2 horiz.</source>
        <translation>2 横排</translation>
    </message>
    <message>
        <source>2 horiz. + 1</source>
        <translation>2 横排 + 1</translation>
    </message>
    <message>
        <source>1 + 2 horiz.</source>
        <translation>1 + 2 横排</translation>
    </message>
    <message>
        <source>2 vert. + 1</source>
        <translation>2 竖排 + 1</translation>
    </message>
    <message>
        <source>1 + 2 vert.</source>
        <translation>1 + 2 竖排</translation>
    </message>
    <message>
        <source>Etiqueta encima de edición</source>
        <translation>标签在编辑框上方</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. derecha</source>
        <translation>标签在编辑框旁，右对齐</translation>
    </message>
    <message>
        <source>Etiq. al lado edición alin. izquierda</source>
        <translation>标签在编辑框旁，左对齐</translation>
    </message>
    <message>
        <source>Abajo</source>
        <translation>下方</translation>
    </message>
    <message>
        <source>Derecha</source>
        <translation>右侧</translation>
    </message>
    <message>
        <source>Izquierda</source>
        <translation>左侧</translation>
    </message>
    <message>
        <source>Arriba</source>
        <translation>上方</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre maestro</source>
        <translation>字段名+主表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Id+Nombre maestro</source>
        <translation>字段名+Id+主表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Id</source>
        <translation>字段名+Id</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre tabla estatica</source>
        <translation>字段名+静态表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Icono tabla estatica</source>
        <translation>字段名+静态表图标</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>Asistente de nuevo formulario</source>
        <translation>新建表单向导</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloque</name>
    <message>
        <source>Campos y controles</source>
        <translation>字段和控件</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Controles</source>
        <translation>控件</translation>
    </message>
    <message>
        <source>Estirar controles</source>
        <translation>拉伸控件</translation>
    </message>
    <message>
        <source>Distribución</source>
        <translation>排列方式</translation>
    </message>
    <message>
        <source>Añadir campo</source>
        <translation>添加字段</translation>
    </message>
    <message>
        <source>Añadir toda la tabla</source>
        <translation>添加整个表</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardBloqueBotones</name>
    <message>
        <source>Botones</source>
        <translation>按钮</translation>
    </message>
    <message>
        <source>Comando</source>
        <translation>命令</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>Añadir botón</source>
        <translation>添加按钮</translation>
    </message>
    <message>
        <source>Alineación vertical:</source>
        <translation>垂直对齐：</translation>
    </message>
    <message>
        <source>Alineación horizontal:</source>
        <translation>水平对齐：</translation>
    </message>
    <message>
        <source>Sin especificar</source>
        <translation>未指定</translation>
    </message>
</context>
<context>
    <name>VCNuevoFormularioWizardLista</name>
    <message>
        <source>Borrar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>下移</translation>
    </message>
</context>
<context>
    <name>VCSeccionInforme</name>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
</context>
<context>
    <name>VCSplitterInforme</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>调整 %1 的大小</translation>
    </message>
</context>
<context>
    <name>VCTrackerContenedor</name>
    <message>
        <source>Redimensionar %1</source>
        <translation>调整 %1 的大小</translation>
    </message>
</context>
<context>
    <name>VCWidgetTrackerGestor</name>
    <message>
        <source>Mover</source>
        <translation>移动</translation>
    </message>
    <message>
        <source>Redimensionar</source>
        <translation>调整大小</translation>
    </message>
    <message>
        <source>Alinear</source>
        <translation>对齐</translation>
    </message>
    <message>
        <source>Adjuntar</source>
        <translation>紧靠</translation>
    </message>
    <message>
        <source>Repartir</source>
        <translation>分布</translation>
    </message>
    <message>
        <source>Centrar</source>
        <translation>居中</translation>
    </message>
    <message>
        <source>Ajustar tamaño a contenido</source>
        <translation>按内容调整大小</translation>
    </message>
    <message>
        <source>Eliminar</source>
        <translation>删除</translation>
    </message>
</context>
</TS>
