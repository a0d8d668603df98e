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
    <name>GridKit::Grid</name>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Ajustar anchos</source>
        <translation>最佳列宽</translation>
    </message>
    <message>
        <source>SUM</source>
        <translation>合计</translation>
    </message>
    <message>
        <source>MIN</source>
        <translation>最小</translation>
    </message>
    <message>
        <source>MAX</source>
        <translation>最大</translation>
    </message>
    <message>
        <source>AVG</source>
        <translation>平均</translation>
    </message>
    <message>
        <source>Orden &amp;ascendente</source>
        <translation>升序(&amp;A)</translation>
    </message>
    <message>
        <source>Orden &amp;descendente</source>
        <translation>降序(&amp;D)</translation>
    </message>
    <message>
        <source>Sin &amp;ordenar</source>
        <translation>不排序(&amp;U)</translation>
    </message>
    <message>
        <source>A&amp;grupar por esta columna</source>
        <translation>按此列分组(&amp;G)</translation>
    </message>
    <message>
        <source>Oc&amp;ultar esta columna</source>
        <translation>隐藏此列(&amp;H)</translation>
    </message>
    <message>
        <source>&amp;Columnas</source>
        <translation>列(&amp;C)</translation>
    </message>
    <message>
        <source>Filtrar por este &amp;valor</source>
        <translation>按此值筛选(&amp;V)</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>筛选(&amp;F)</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>Distinto de</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Contiene</source>
        <translation>包含</translation>
    </message>
    <message>
        <source>Empieza por</source>
        <translation>开头是</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Vacío</source>
        <translation>为空</translation>
    </message>
    <message>
        <source>&amp;Quitar el filtro</source>
        <translation>清除筛选(&amp;R)</translation>
    </message>
    <message>
        <source>Filtrar por %1</source>
        <translation>按 %1 筛选</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>求和</translation>
    </message>
    <message>
        <source>Mínimo</source>
        <translation>最小值</translation>
    </message>
    <message>
        <source>Máximo</source>
        <translation>最大值</translation>
    </message>
    <message>
        <source>Número de fichas</source>
        <translation>记录数</translation>
    </message>
    <message>
        <source>Media</source>
        <translation>平均值</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>&amp;Total de esta columna</source>
        <translation>此列合计(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;Panel de grupos</source>
        <translation>分组面板(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Línea de totales</source>
        <translation>合计行(&amp;L)</translation>
    </message>
    <message>
        <source>Sí</source>
        <translation>是</translation>
    </message>
    <message>
        <source>No</source>
        <translation>否</translation>
    </message>
    <message>
        <source>Arrastre aquí el título de una columna para agrupar por ella</source>
        <translation>将列标题拖到此处以按该列分组</translation>
    </message>
    <message>
        <source>(vacío)</source>
        <translation>（空）</translation>
    </message>
</context>
<context>
    <name>Instances2</name>
    <message>
        <source>Selecciona la aplicación...</source>
        <translation>选择应用...</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>退出</translation>
    </message>
</context>
<context>
    <name>Login2</name>
    <message>
        <source>No hay definido un usuario</source>
        <translation>未定义用户</translation>
    </message>
    <message>
        <source>%1.
Revisa la configuración de %2
%3</source>
        <translation>%1。
请检查 %2 的配置
%3</translation>
    </message>
    <message>
        <source>Conexiones</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>No hay conexiones</source>
        <translation>没有连接</translation>
    </message>
    <message>
        <source>Haz tab sobre el botón + de la barra superior</source>
        <translation>点按顶部栏上的 + 按钮</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>正在连接...</translation>
    </message>
    <message>
        <source>Nueva conexión</source>
        <translation>新建连接</translation>
    </message>
    <message>
        <source>Editar conexión</source>
        <translation>编辑连接</translation>
    </message>
    <message>
        <source>Atrás</source>
        <translation>返回</translation>
    </message>
    <message>
        <source>Borrar</source>
        <translation>删除</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Servidor</source>
        <translation>服务器</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Guardar</source>
        <translation>保存</translation>
    </message>
    <message>
        <source>No hay definido un servidor</source>
        <translation>未设置服务器</translation>
    </message>
</context>
<context>
    <name>QFileSystemModel</name>
    <message>
        <source>%1 byte(s)</source>
        <translation>%1 字节</translation>
    </message>
</context>
<context>
    <name>QObject</name>
    <message>
        <source>ninguna</source>
        <translation>无</translation>
    </message>
    <message>
        <source>lapiz</source>
        <translation>铅笔</translation>
    </message>
    <message>
        <source>pincel</source>
        <translation>画笔</translation>
    </message>
    <message>
        <source>rellenar con color</source>
        <translation>填充颜色</translation>
    </message>
    <message>
        <source>goma de borrar</source>
        <translation>橡皮擦</translation>
    </message>
    <message>
        <source>rectangulo</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>importar imagen</source>
        <translation>导入图像</translation>
    </message>
    <message>
        <source>cambiar formato</source>
        <translation>更改格式</translation>
    </message>
    <message>
        <source>cambiar propiedades</source>
        <translation>更改属性</translation>
    </message>
    <message>
        <source>espejo horizontal</source>
        <translation>水平翻转</translation>
    </message>
    <message>
        <source>espejo vertical</source>
        <translation>垂直翻转</translation>
    </message>
    <message>
        <source>girar 90 grados a la izquierda</source>
        <translation>向左旋转 90 度</translation>
    </message>
    <message>
        <source>girar 90 grados a la derecha</source>
        <translation>向右旋转 90 度</translation>
    </message>
    <message>
        <source>pegar imagen</source>
        <translation>粘贴图像</translation>
    </message>
    <message>
        <source>cortar imagen</source>
        <translation>剪切图像</translation>
    </message>
    <message>
        <source>Crear %1</source>
        <translation>创建 %1</translation>
    </message>
    <message>
        <source>Modificar %1 %2</source>
        <translation>修改 %1 %2</translation>
    </message>
    <message>
        <source>Borrar %1 %2</source>
        <translation>删除 %1 %2</translation>
    </message>
    <message>
        <source>Pegar en %1 %2</source>
        <translation>粘贴到 %1 %2</translation>
    </message>
    <message>
        <source>Orden físico en %1 %2</source>
        <translation>%1 %2 中的物理顺序</translation>
    </message>
    <message>
        <source>Crear objeto(s) en %1</source>
        <translation>在 %1 中创建对象</translation>
    </message>
    <message>
        <source>Borrar objeto(s) de %1</source>
        <translation>从 %1 中删除对象</translation>
    </message>
    <message>
        <source>Mover objeto de %1</source>
        <translation>移动 %1 的对象</translation>
    </message>
    <message>
        <source>Modificar carpeta de %1</source>
        <translation>修改 %1 的文件夹</translation>
    </message>
    <message>
        <source>Mover carpeta de %1</source>
        <translation>移动 %1 的文件夹</translation>
    </message>
    <message>
        <source>Cortar en %1</source>
        <translation>在 %1 中剪切</translation>
    </message>
    <message>
        <source>Pegar en %1</source>
        <translation>粘贴到 %1</translation>
    </message>
    <message>
        <source>Conexión con servidor</source>
        <translation>无法连接服务器</translation>
    </message>
    <message>
        <source>Dirección krtl incorrecta</source>
        <translation>krtl 地址不正确</translation>
    </message>
    <message>
        <source>Usuario/contraseña incorrectos</source>
        <translation>用户名或密码错误</translation>
    </message>
    <message>
        <source>Ya está conectado al servidor %1</source>
        <translation>已连接到服务器 %1</translation>
    </message>
    <message>
        <source>Esta versión está anticuada. Actualiza a la nueva versión</source>
        <translation>此版本已过时，请更新到新版本</translation>
    </message>
    <message>
        <source>Estás usando una versión diferente de la del servidor</source>
        <translation>您使用的版本与服务器不同</translation>
    </message>
    <message>
        <source>Bloqueo de contraseña. Espere y reintente</source>
        <translation>密码已暂时锁定，请稍后重试</translation>
    </message>
    <message>
        <source>Cambiar contraseña</source>
        <translation>更改密码</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Introducir la nueva contraseña&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;请输入新密码&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>La contraseña ha sido modificada</source>
        <translation>密码已更改</translation>
    </message>
    <message>
        <source>Cambio de contraseña cancelado</source>
        <translation>已取消更改密码</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que cumple las políticas de seguridad establecidas</source>
        <translation>无法更改密码，请确认其符合安全策略</translation>
    </message>
    <message>
        <source>No se ha podido modificar la contraseña, verifique que introduce la contraseña actual correcta</source>
        <translation>无法更改密码，请确认当前密码输入正确</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>Lo usan: %1</source>
        <translation>使用者：%1</translation>
    </message>
    <message>
        <source>Debe cambiar la contraseña</source>
        <translation>您必须更改密码</translation>
    </message>
</context>
<context>
    <name>StockAction</name>
    <message>
        <source>Alta de ficha</source>
        <translation>新增记录</translation>
    </message>
    <message>
        <source>Modificación de ficha</source>
        <translation>编辑记录</translation>
    </message>
    <message>
        <source>Baja de ficha</source>
        <translation>删除记录</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>反转</translation>
    </message>
    <message>
        <source>Filtrar...</source>
        <translation>筛选...</translation>
    </message>
    <message>
        <source>Ordenar...</source>
        <translation>排序...</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>拆分</translation>
    </message>
    <message>
        <source>Multipartir...</source>
        <translation>拆分为多个...</translation>
    </message>
    <message>
        <source>Quitar de la lista el seleccionado</source>
        <translation>从列表中移除所选项</translation>
    </message>
    <message>
        <source>Campos duplicados...</source>
        <translation>重复字段...</translation>
    </message>
    <message>
        <source>Modificar campo...</source>
        <translation>修改字段...</translation>
    </message>
    <message>
        <source>Modificar campo condicionado...</source>
        <translation>按条件修改字段...</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>Maestros...</source>
        <translation>主记录...</translation>
    </message>
    <message>
        <source>Plurales...</source>
        <translation>明细...</translation>
    </message>
    <message>
        <source>Plurales de todos...</source>
        <translation>全部明细...</translation>
    </message>
    <message>
        <source>TAB</source>
        <translation>标签页</translation>
    </message>
    <message>
        <source>MDI</source>
        <translation>MDI</translation>
    </message>
    <message>
        <source>SDI</source>
        <translation>SDI</translation>
    </message>
    <message>
        <source>Cascada</source>
        <translation>层叠</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Siguiente</source>
        <translation>下一个</translation>
    </message>
    <message>
        <source>Anterior</source>
        <translation>上一个</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Cerrar todas</source>
        <translation>全部关闭</translation>
    </message>
    <message>
        <source>Pantalla completa</source>
        <translation>全屏</translation>
    </message>
    <message>
        <source>Generar vista con otro visor...</source>
        <translation>用其他方式查看...</translation>
    </message>
</context>
<context>
    <name>VCAbrirSolucionDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Abrir solución</source>
        <translation>打开解决方案</translation>
    </message>
    <message>
        <source>&amp;Nueva solución...</source>
        <translation>新建解决方案(&amp;N)...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCAvisoTablas</name>
    <message>
        <source>No se encuentra la tabla %1.</source>
        <translation>找不到表 %1。</translation>
    </message>
</context>
<context>
    <name>VCBankDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>修改时间</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
    <message>
        <source>Nuevo</source>
        <translation>新建</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCBankDirSelectFileDialog</name>
    <message>
        <source>Scripts</source>
        <translation>脚本</translation>
    </message>
    <message>
        <source>Aplicar macros</source>
        <translation>应用宏</translation>
    </message>
</context>
<context>
    <name>VCCajaColoresTab</name>
    <message>
        <source>&amp;Eliminar Paleta</source>
        <translation>删除调色板(&amp;R)</translation>
    </message>
    <message>
        <source>Colores de la paleta</source>
        <translation>调色板颜色</translation>
    </message>
    <message>
        <source>&amp;Añadir Paleta</source>
        <translation>添加调色板(&amp;A)</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>调色板：</translation>
    </message>
    <message>
        <source>Paleta%1</source>
        <translation>调色板%1</translation>
    </message>
</context>
<context>
    <name>VCCajaDialog</name>
    <message>
        <source>Cada paleta y cada fuente necesita un nombre propio</source>
        <translation>每个调色板和每种字体都需要自己的名称</translation>
    </message>
    <message>
        <source>Nuevo proyecto</source>
        <translation>新建项目</translation>
    </message>
    <message>
        <source>Propiedades del proyecto</source>
        <translation>项目属性</translation>
    </message>
    <message>
        <source>&amp;General</source>
        <translation>常规(&amp;G)</translation>
    </message>
    <message>
        <source>&amp;Herencia</source>
        <translation>继承(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Colores</source>
        <translation>颜色(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Fuentes</source>
        <translation>字体(&amp;F)</translation>
    </message>
    <message>
        <source>&amp;Idiomas</source>
        <translation>语言(&amp;L)</translation>
    </message>
    <message>
        <source>Co&amp;mentarios</source>
        <translation>注释(&amp;M)</translation>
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
        <source>en</source>
        <translation>位于</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Contraseña no confirmada</source>
        <translation>两次输入的密码不一致</translation>
    </message>
    <message>
        <source>El proyecto %1 ha de tener al menos un idioma.

Se le ha añadido el idioma del sistema.</source>
        <translation>项目 %1 至少需要一种语言。

已为其添加系统语言。</translation>
    </message>
</context>
<context>
    <name>VCCajaFontsTab</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>&amp;Eliminar Fuente</source>
        <translation>删除字体(&amp;R)</translation>
    </message>
    <message>
        <source>Clave</source>
        <translation>键</translation>
    </message>
    <message>
        <source>Fuente</source>
        <translation>字体</translation>
    </message>
    <message>
        <source>&amp;Añadir Fuente</source>
        <translation>添加字体(&amp;A)</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>新建</translation>
    </message>
    <message>
        <source>La clave de la fuente está vacía</source>
        <translation>字体的键为空</translation>
    </message>
    <message>
        <source>Ya existe otra fuente con esa clave</source>
        <translation>已有其他字体使用该键</translation>
    </message>
</context>
<context>
    <name>VCCajaGeneralTab</name>
    <message>
        <source>Solución:</source>
        <translation>解决方案：</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>版本：</translation>
    </message>
    <message>
        <source>Alias:</source>
        <translation>别名：</translation>
    </message>
    <message>
        <source>Id. del fichero:</source>
        <translation>文件标识：</translation>
    </message>
    <message>
        <source>Guardada:</source>
        <translation>保存时间：</translation>
    </message>
    <message>
        <source>Nº Historia:</source>
        <translation>历史编号：</translation>
    </message>
    <message>
        <source>Icono 32x32:</source>
        <translation>图标 32x32：</translation>
    </message>
    <message>
        <source>Icono 64x64:</source>
        <translation>图标 64x64：</translation>
    </message>
    <message>
        <source>Protección contra edición</source>
        <translation>编辑保护</translation>
    </message>
    <message>
        <source>Contraseña</source>
        <translation>密码</translation>
    </message>
    <message>
        <source>Repetir contraseña</source>
        <translation>重复密码</translation>
    </message>
</context>
<context>
    <name>VCCajaHerenciaTab</name>
    <message>
        <source>Dejar de heredar</source>
        <translation>取消继承</translation>
    </message>
    <message>
        <source>Heredar</source>
        <translation>继承</translation>
    </message>
    <message>
        <source>Proyectos heredados:</source>
        <translation>已继承的项目：</translation>
    </message>
    <message>
        <source>Proyectos heredables:</source>
        <translation>可继承的项目：</translation>
    </message>
</context>
<context>
    <name>VCCajaIdiomasTab</name>
    <message>
        <source>Idiomas seleccionados:</source>
        <translation>已选语言：</translation>
    </message>
    <message>
        <source>Idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>País</source>
        <translation>国家/地区</translation>
    </message>
    <message>
        <source>&amp;Añadir</source>
        <translation>添加(&amp;A)</translation>
    </message>
    <message>
        <source>&amp;Eliminar</source>
        <translation>删除(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Subir</source>
        <translation>上移(&amp;U)</translation>
    </message>
    <message>
        <source>&amp;Bajar</source>
        <translation>下移(&amp;D)</translation>
    </message>
</context>
<context>
    <name>VCCalculadoraWidget</name>
    <message>
        <source>Borrar</source>
        <translation>清除</translation>
    </message>
    <message>
        <source>Borrar todo</source>
        <translation>全部清除</translation>
    </message>
    <message>
        <source>Raíz</source>
        <translation>开方</translation>
    </message>
    <message>
        <source>+</source>
        <translation>+</translation>
    </message>
    <message>
        <source>-</source>
        <translation>-</translation>
    </message>
    <message>
        <source>×</source>
        <translation>×</translation>
    </message>
    <message>
        <source>÷</source>
        <translation>÷</translation>
    </message>
    <message>
        <source>±</source>
        <translation>±</translation>
    </message>
    <message>
        <source>&lt;--</source>
        <translation>&lt;--</translation>
    </message>
    <message>
        <source>MC</source>
        <translation>MC</translation>
    </message>
    <message>
        <source>MR</source>
        <translation>MR</translation>
    </message>
    <message>
        <source>MS</source>
        <translation>MS</translation>
    </message>
    <message>
        <source>M+</source>
        <translation>M+</translation>
    </message>
    <message>
        <source>x²</source>
        <translation>x²</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
    <message>
        <source>1/x</source>
        <translation>1/x</translation>
    </message>
    <message>
        <source>=</source>
        <translation>=</translation>
    </message>
    <message>
        <source>####</source>
        <translation>####</translation>
    </message>
</context>
<context>
    <name>VCCambiarPasswordDlg</name>
    <message>
        <source>Actual</source>
        <translation>当前密码</translation>
    </message>
    <message>
        <source>Nueva</source>
        <translation>新密码</translation>
    </message>
    <message>
        <source>Repetir</source>
        <translation>重复</translation>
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
        <source>La contraseña nueva es idéntica a la actual</source>
        <translation>新密码与当前密码相同</translation>
    </message>
    <message>
        <source>Error de confirmación de nueva contraseña.

En &quot;Repetir contraseña&quot; debe introducir lo mismo que en &quot;Nueva contraseña&quot;</source>
        <translation>新密码确认错误。

“重复”中输入的内容必须与“新密码”相同</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
    <message>
        <source>La contraseña solo puede tener letras latinas: las demás contarían todas como &quot;?&quot;</source>
        <translation>密码只能包含拉丁字母：其他字符都会被当作&quot;?&quot;</translation>
    </message>
</context>
<context>
    <name>VCCamposTreeModel</name>
    <message>
        <source>Icono</source>
        <translation>图标</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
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
    <name>VCControlesTreeDlg</name>
    <message>
        <source>Controles</source>
        <translation>控件</translation>
    </message>
</context>
<context>
    <name>VCControlesTreeModel</name>
    <message>
        <source>Tipo de control</source>
        <translation>控件类型</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Barra de estado</source>
        <translation>状态栏</translation>
    </message>
</context>
<context>
    <name>VCCookieDlg</name>
    <message>
        <source>Cookies</source>
        <translation>Cookie</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsDlg</name>
    <message>
        <source>Excepciones de Cookies</source>
        <translation>Cookie 例外</translation>
    </message>
    <message>
        <source>Bloquear</source>
        <translation>阻止</translation>
    </message>
    <message>
        <source>Permitir en esta sesión</source>
        <translation>本次会话允许</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>允许</translation>
    </message>
    <message>
        <source>Nueva excepción</source>
        <translation>新建例外</translation>
    </message>
    <message>
        <source>Dominio:</source>
        <translation>域名：</translation>
    </message>
    <message>
        <source>Buscar</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Excepciones</source>
        <translation>例外</translation>
    </message>
</context>
<context>
    <name>VCCookieExceptionsModel</name>
    <message>
        <source>Dominio Web</source>
        <translation>网站域名</translation>
    </message>
    <message>
        <source>Estado</source>
        <translation>状态</translation>
    </message>
    <message>
        <source>Permitida</source>
        <translation>已允许</translation>
    </message>
    <message>
        <source>Bloqueada</source>
        <translation>已阻止</translation>
    </message>
    <message>
        <source>Permitida en esta sesión</source>
        <translation>本次会话允许</translation>
    </message>
</context>
<context>
    <name>VCCookieModel</name>
    <message>
        <source>Sitio web</source>
        <translation>网站</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Senda</source>
        <translation>路径</translation>
    </message>
    <message>
        <source>Seguro</source>
        <translation>安全</translation>
    </message>
    <message>
        <source>Expira</source>
        <translation>过期时间</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>内容</translation>
    </message>
</context>
<context>
    <name>VCCookieTablaDlg</name>
    <message>
        <source>Borrar la seleccionada</source>
        <translation>删除所选</translation>
    </message>
    <message>
        <source>Borrar todas</source>
        <translation>全部删除</translation>
    </message>
    <message>
        <source>Salir</source>
        <translation>关闭</translation>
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
    <name>VCDirSitioModel</name>
    <message>
        <source>Proyecto</source>
        <translation>项目</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Fecha / Hora</source>
        <translation>日期 / 时间</translation>
    </message>
    <message>
        <source>Historia</source>
        <translation>历史</translation>
    </message>
</context>
<context>
    <name>VCDlgAcercaDe</name>
    <message>
        <source>Acerca de Korlan %1</source>
        <translation>关于 Korlan %1</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Créditos</source>
        <translation>鸣谢</translation>
    </message>
    <message>
        <source>Advertencia: este programa está protegido por las leyes de propiedad intelectual. No puede copiarse ni distribuirse, en todo o en parte, fuera de lo que permite su licencia.</source>
        <translation>警告：本程序受版权法保护。除许可证允许的范围外，不得全部或部分复制或分发。</translation>
    </message>
    <message>
        <source>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; Información del sistema:&lt;br&gt; Versión de Korlan: &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Versión de Qt: &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; Sistema operativo: &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Arquitectura Korlan: &lt;b&gt;%4 bits&lt;/b&gt;&lt;br&gt; Memoria total del sistema: &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; Porcentaje memoria ocupada: &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</source>
        <translation>&lt;body bgcolor=#EFEFEF&gt;&lt;font color=&apos;#606060&apos;&gt; 系统信息：&lt;br&gt; Korlan 版本： &lt;b&gt;%1&lt;/b&gt;&lt;br&gt; Qt 版本： &lt;b&gt;%2&lt;/b&gt;&lt;br&gt; 操作系统： &lt;b&gt;%3&lt;/b&gt;&lt;br&gt; Korlan 架构： &lt;b&gt;%4 位&lt;/b&gt;&lt;br&gt; 内存总量： &lt;b&gt;%5 Mb&lt;/b&gt;&lt;br&gt; 内存占用率： &lt;b&gt;%6%&lt;/b&gt;&lt;br&gt;%7&lt;/font&gt;&lt;/body&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA1): %1&lt;br/&gt;</source>
        <translation>指纹 (SHA1)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (MD5): %1&lt;br/&gt;</source>
        <translation>指纹 (MD5)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Huella digital (SHA256): %1&lt;br/&gt;</source>
        <translation>指纹 (SHA256)： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de vigencia: %1&lt;br/&gt;</source>
        <translation>生效日期： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Fecha de caducidad: %1&lt;br/&gt;</source>
        <translation>到期日期： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Emisor: %1&lt;br/&gt;</source>
        <translation>颁发者： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Sujeto: %1&lt;br/&gt;</source>
        <translation>主体： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Version: %1&lt;br/&gt;</source>
        <translation>版本： %1&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Encriptación: %1&lt;br/&gt;Protocolo: %2&lt;br/&gt;Bits soportados: %3&lt;br/&gt;Bits usados: %4&lt;br/&gt;</source>
        <translation>加密：%1&lt;br/&gt;协议：%2&lt;br/&gt;支持的位数：%3&lt;br/&gt;使用的位数：%4&lt;br/&gt;</translation>
    </message>
    <message>
        <source>La cadena de certificados del host con la huella digital SHA1 %1 puede no ser de plena confianza:</source>
        <translation>SHA1 指纹为 %1 的主机证书链可能不完全可信：</translation>
    </message>
    <message>
        <source>Parámetros TLS/SSL:&lt;br/&gt;</source>
        <translation>TLS/SSL 参数：&lt;br/&gt;</translation>
    </message>
    <message>
        <source>Certificado TLS/SSL:&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</source>
        <translation>TLS/SSL 证书：&lt;br/&gt;&lt;b&gt;%7&lt;/b&gt;</translation>
    </message>
    <message>
        <source>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. Todos los derechos reservados. Korlan es una marca de su titular.&lt;/font&gt;</source>
        <translation>&lt;font color=&apos;#808080&apos;&gt;© Korlan %1. 保留所有权利。Korlan 是其所有者的商标。&lt;/font&gt;</translation>
    </message>
</context>
<context>
    <name>VCDlgCamposTree</name>
    <message>
        <source>Invertir orden</source>
        <translation>反向排序</translation>
    </message>
</context>
<context>
    <name>VCDlgColor</name>
    <message>
        <source>Elección de color</source>
        <translation>选择颜色</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>系统调色板（活动颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>系统调色板（非活动颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>系统调色板（禁用颜色）</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>方式</translation>
    </message>
    <message>
        <source>RGB</source>
        <translation>RGB</translation>
    </message>
    <message>
        <source>Paletas</source>
        <translation>调色板</translation>
    </message>
    <message>
        <source>Rojo:</source>
        <translation>红：</translation>
    </message>
    <message>
        <source>Verde:</source>
        <translation>绿：</translation>
    </message>
    <message>
        <source>Azul:</source>
        <translation>蓝：</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>系统</translation>
    </message>
    <message>
        <source>Otros...</source>
        <translation>其他...</translation>
    </message>
    <message>
        <source>Típicos</source>
        <translation>常用</translation>
    </message>
    <message>
        <source>Personalizados</source>
        <translation>自定义</translation>
    </message>
    <message>
        <source>Añadir color</source>
        <translation>添加颜色</translation>
    </message>
    <message>
        <source>Eliminar color</source>
        <translation>删除颜色</translation>
    </message>
    <message>
        <source>Paleta:</source>
        <translation>调色板：</translation>
    </message>
    <message>
        <source>Colores:</source>
        <translation>颜色：</translation>
    </message>
</context>
<context>
    <name>VCDlgColorPopup</name>
    <message>
        <source>Personalizados:</source>
        <translation>自定义：</translation>
    </message>
    <message>
        <source>Típicos:</source>
        <translation>常用：</translation>
    </message>
    <message>
        <source>Otros</source>
        <translation>其他</translation>
    </message>
</context>
<context>
    <name>VCDlgConfigSerialPort</name>
    <message>
        <source>Baudios:</source>
        <translation>波特率：</translation>
    </message>
    <message>
        <source>DataBits:</source>
        <translation>数据位：</translation>
    </message>
    <message>
        <source>Paridad:</source>
        <translation>校验：</translation>
    </message>
    <message>
        <source>StopBits:</source>
        <translation>停止位：</translation>
    </message>
    <message>
        <source>FlowControl:</source>
        <translation>流控制：</translation>
    </message>
    <message>
        <source>Configuración de: %1</source>
        <translation>配置：%1</translation>
    </message>
    <message>
        <source>Puerto:</source>
        <translation>端口：</translation>
    </message>
    <message>
        <source>Timeout(segs):</source>
        <translation>超时（秒）：</translation>
    </message>
    <message>
        <source>Test...</source>
        <translation>测试...</translation>
    </message>
</context>
<context>
    <name>VCDlgCreditos</name>
    <message>
        <source>Créditos de %1</source>
        <translation>%1 的鸣谢</translation>
    </message>
</context>
<context>
    <name>VCDlgElegirFila</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCDlgGaleriaObjetos</name>
    <message>
        <source>Galería de objetos</source>
        <translation>对象库</translation>
    </message>
</context>
<context>
    <name>VCDlgPropertyImage</name>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Resolución: %1 x %2
Número de colores: %3</source>
        <translation>分辨率：%1 x %2
颜色数：%3</translation>
    </message>
</context>
<context>
    <name>VCDlgProyectoCarpetaPropiedades</name>
    <message>
        <source>Propiedades de carpeta</source>
        <translation>文件夹属性</translation>
    </message>
    <message>
        <source>&amp;Quitar color</source>
        <translation>清除颜色(&amp;C)</translation>
    </message>
    <message>
        <source>Nombre de la carpeta</source>
        <translation>文件夹名称</translation>
    </message>
    <message>
        <source>Selección de color del texto</source>
        <translation>文本颜色</translation>
    </message>
    <message>
        <source>Icono de la carpeta</source>
        <translation>文件夹图标</translation>
    </message>
</context>
<context>
    <name>VCDlgServerConnect</name>
    <message>
        <source>Conexión a servidor</source>
        <translation>连接服务器</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
    <message>
        <source>Usuario:</source>
        <translation>用户：</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>密码：</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Conectando...</source>
        <translation>正在连接...</translation>
    </message>
    <message>
        <source>Conectado</source>
        <translation>已连接</translation>
    </message>
    <message>
        <source>Error: %1</source>
        <translation>错误：%1</translation>
    </message>
    <message>
        <source>. &lt;a href=&quot;%1&quot;&gt;Encontrados errores TLS/SSL&lt;/a&gt;</source>
        <translation>。&lt;a href=&quot;%1&quot;&gt;发现 TLS/SSL 错误&lt;/a&gt;</translation>
    </message>
    <message>
        <source>. No responde en esa dirección</source>
        <translation>。该地址没有响应</translation>
    </message>
    <message>
        <source>Encontrados errores TLS/SSL en la conexión con %1:&lt;ul&gt;</source>
        <translation>与 %1 的连接中发现 TLS/SSL 错误：&lt;ul&gt;</translation>
    </message>
    <message>
        <source>Huella SHA-256 del certificado: %1</source>
        <translation>证书的 SHA-256 指纹：%1</translation>
    </message>
    <message>
        <source>&lt;/ul&gt;¿Desea añadir una excepción de seguridad para el servidor %1?</source>
        <translation>&lt;/ul&gt;是否为服务器 %1 添加安全例外？</translation>
    </message>
    <message>
        <source>Errores TLS/SSL</source>
        <translation>TLS/SSL 错误</translation>
    </message>
    <message>
        <source>. Encontrados errores TLS/SSL</source>
        <translation>。发现 TLS/SSL 错误</translation>
    </message>
    <message>
        <source>La página de entrada %1 no es un fichero ni viene por https</source>
        <translation>登录页面 %1 既不是文件也不通过 https 提供</translation>
    </message>
</context>
<context>
    <name>VCDlgTestSerialPort</name>
    <message>
        <source>Enviar</source>
        <translation>发送</translation>
    </message>
    <message>
        <source>Recibido</source>
        <translation>已接收</translation>
    </message>
    <message>
        <source>Codecs:</source>
        <translation>编码：</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
    <message>
        <source>Dispositivo: %1</source>
        <translation>设备：%1</translation>
    </message>
    <message>
        <source>No se ha podido abrir el dispositivo serie: %1</source>
        <translation>无法打开串口设备：%1</translation>
    </message>
    <message>
        <source>Puerto abierto: %1</source>
        <translation>端口已打开：%1</translation>
    </message>
</context>
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>修改日期</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCDosDirSelectDlg</name>
    <message>
        <source>Carpetas del servidor</source>
        <translation>服务器文件夹</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>创建目录</translation>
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
        <source>Nuevo directorio</source>
        <translation>新建目录</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>请输入要在“%1”中创建的目录名称</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
</context>
<context>
    <name>VCDownloadManagerDlg</name>
    <message>
        <source>Descargas</source>
        <translation>下载</translation>
    </message>
    <message>
        <source>Limpiar</source>
        <translation>清除</translation>
    </message>
    <message>
        <source>1 Descarga</source>
        <translation>1 个下载</translation>
    </message>
    <message>
        <source>%1 Descargas</source>
        <translation>%1 个下载</translation>
    </message>
</context>
<context>
    <name>VCDownloadWidget</name>
    <message>
        <source>Descarga cancelada: %1</source>
        <translation>下载已取消：%1</translation>
    </message>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Parar</source>
        <translation>停止</translation>
    </message>
    <message>
        <source>Abrir</source>
        <translation>打开</translation>
    </message>
    <message>
        <source>bytes</source>
        <translation>字节</translation>
    </message>
    <message>
        <source>kB</source>
        <translation>kB</translation>
    </message>
    <message>
        <source>MB</source>
        <translation>MB</translation>
    </message>
    <message>
        <source>- %4 %5 restante</source>
        <translation>- 剩余 %4 %5</translation>
    </message>
    <message>
        <source>minutos</source>
        <translation>分钟</translation>
    </message>
    <message>
        <source>segundos</source>
        <translation>秒</translation>
    </message>
    <message>
        <source>%1 de %2 (%3/segs) %4</source>
        <translation>%1 / %2（%3/秒）%4</translation>
    </message>
    <message>
        <source>Download cancelled</source>
        <translation>下载已取消</translation>
    </message>
    <message>
        <source>Download interrupted</source>
        <translation>下载已中断</translation>
    </message>
    <message>
        <source>%1 de %2 - Parado</source>
        <translation>%1 / %2 - 已停止</translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaIdentificadorList</name>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserFormulaList</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
</context>
<context>
    <name>VCEditBrowserRefFont</name>
    <message>
        <source>AaBbYyZz</source>
        <translation>AaBbYyZz</translation>
    </message>
    <message>
        <source>Sistema</source>
        <translation>系统</translation>
    </message>
    <message>
        <source>Personalizada...</source>
        <translation>自定义...</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Cursiva</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Negrita cursiva</source>
        <translation>粗斜体</translation>
    </message>
    <message>
        <source>Tachado</source>
        <translation>删除线</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Tamaño normal</source>
        <translation>正常大小</translation>
    </message>
    <message>
        <source>Ctrl+0</source>
        <translation>Ctrl+0</translation>
    </message>
    <message>
        <source>Aumentar tamaño</source>
        <translation>增大字号</translation>
    </message>
    <message>
        <source>Reducir tamaño</source>
        <translation>减小字号</translation>
    </message>
</context>
<context>
    <name>VCEditFormulaIdentificadorList</name>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
    </message>
</context>
<context>
    <name>VCEditIdiomasModel</name>
    <message>
        <source>Idioma</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Texto</source>
        <translation>文本</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1，%2</translation>
    </message>
</context>
<context>
    <name>VCEditScript</name>
    <message>
        <source>Página</source>
        <translation>页面</translation>
    </message>
    <message>
        <source>Código fuente</source>
        <translation>源代码</translation>
    </message>
    <message>
        <source>Lín %1</source>
        <translation>行 %1</translation>
    </message>
    <message>
        <source>Col %1</source>
        <translation>列 %1</translation>
    </message>
    <message>
        <source>Script correcto</source>
        <translation>脚本正确</translation>
    </message>
    <message>
        <source>El script está incompleto</source>
        <translation>脚本不完整</translation>
    </message>
    <message>
        <source>Error en script</source>
        <translation>脚本错误</translation>
    </message>
    <message>
        <source>No se esperaba `%1&apos;</source>
        <translation>意外的 `%1&apos;</translation>
    </message>
    <message>
        <source>Tamaño zoom de la ayuda</source>
        <translation>帮助缩放比例</translation>
    </message>
    <message>
        <source>No se ha indicado el sitio de la documentación de scripts. Su dirección es la clave %1 del fichero %2.</source>
        <translation>尚未指定脚本文档站点。其地址为文件 %2 中的键 %1。</translation>
    </message>
    <message>
        <source>Asistente: Tablas</source>
        <translation>向导：表</translation>
    </message>
    <message>
        <source>Asistente: IdentificadorRef de objeto</source>
        <translation>向导：对象引用标识符</translation>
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
        <source>Ver ayuda</source>
        <translation>显示帮助</translation>
    </message>
    <message>
        <source>Ctrl+F1</source>
        <translation>Ctrl+F1</translation>
    </message>
    <message>
        <source>Verificar sintaxis JavaScript</source>
        <translation>检查 JavaScript 语法</translation>
    </message>
    <message>
        <source>Conmutar punto de interrupción</source>
        <translation>切换断点</translation>
    </message>
    <message>
        <source>Asistente: #include otro JavaScript</source>
        <translation>向导：#include 其他 JavaScript</translation>
    </message>
    <message>
        <source>Abrir script #include</source>
        <translation>打开 #include 脚本</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Deshacer</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>重做</translation>
    </message>
    <message>
        <source>Reduce %1</source>
        <translation>缩小 %1</translation>
    </message>
    <message>
        <source>Amplia %1</source>
        <translation>放大 %1</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Ampliar</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Numerar lineas</source>
        <translation>显示行号</translation>
    </message>
    <message>
        <source>Espacios visibles</source>
        <translation>显示空格</translation>
    </message>
    <message>
        <source>Auto indentación</source>
        <translation>自动缩进</translation>
    </message>
    <message>
        <source>Estilo de carpeta</source>
        <translation>折叠样式</translation>
    </message>
    <message>
        <source>Ninguno</source>
        <translation>无</translation>
    </message>
    <message>
        <source>Plano</source>
        <translation>平面</translation>
    </message>
    <message>
        <source>Círculo</source>
        <translation>圆圈</translation>
    </message>
    <message>
        <source>Caja</source>
        <translation>方框</translation>
    </message>
    <message>
        <source>Círculo y árbol</source>
        <translation>圆圈与树</translation>
    </message>
    <message>
        <source>Caja y árbol</source>
        <translation>方框与树</translation>
    </message>
    <message>
        <source>Fin de línea</source>
        <translation>行尾</translation>
    </message>
    <message>
        <source>Windows (CR+LF)</source>
        <translation>Windows (CR+LF)</translation>
    </message>
    <message>
        <source>Linux (LF)</source>
        <translation>Linux (LF)</translation>
    </message>
    <message>
        <source>Mac (CR)</source>
        <translation>Mac (CR)</translation>
    </message>
    <message>
        <source>Hacer zoom actual por defecto</source>
        <translation>将当前缩放设为默认</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Impresión de documento</source>
        <translation>打印文档</translation>
    </message>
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
    <name>VCEditorCodigo</name>
    <message>
        <source>No se ha podido cargar el fichero de api: %1</source>
        <translation>无法加载 API 文件：%1</translation>
    </message>
</context>
<context>
    <name>VCEditorFormulasDlg</name>
    <message>
        <source>Se perderán los cambios de la fórmula.</source>
        <translation>对公式的更改将丢失。</translation>
    </message>
    <message>
        <source>Editor de fórmulas</source>
        <translation>公式编辑器</translation>
    </message>
    <message>
        <source>Importar otro JavaScript</source>
        <translation>导入其他 JavaScript</translation>
    </message>
    <message>
        <source>&amp;Verificar</source>
        <translation>检查(&amp;V)</translation>
    </message>
    <message>
        <source>F9</source>
        <translation>F9</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>Mueve al portapapeles el elemento seleccionado</source>
        <translation>将所选内容剪切到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>Copia al portapapeles el elemento seleccionado</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Inserta el contenido del portapapeles</source>
        <translation>插入剪贴板内容</translation>
    </message>
    <message>
        <source>&amp;Deshacer cambios</source>
        <translation>撤销更改(&amp;U)</translation>
    </message>
    <message>
        <source>Deshacer escritura</source>
        <translation>撤销输入</translation>
    </message>
    <message>
        <source>&amp;Rehacer cambios</source>
        <translation>重做更改(&amp;R)</translation>
    </message>
    <message>
        <source>Rehacer escritura</source>
        <translation>重做输入</translation>
    </message>
    <message>
        <source>No se encontraron errores</source>
        <translation>未发现错误</translation>
    </message>
    <message>
        <source>Resultado = %1</source>
        <translation>结果 = %1</translation>
    </message>
    <message>
        <source>Errores encontrados en fórmula</source>
        <translation>公式中发现错误</translation>
    </message>
    <message>
        <source>Continuar editando</source>
        <translation>继续编辑</translation>
    </message>
    <message>
        <source>Operadores</source>
        <translation>运算符</translation>
    </message>
    <message>
        <source>Funciones estándar</source>
        <translation>标准函数</translation>
    </message>
    <message>
        <source>Funciones de dll</source>
        <translation>外部库函数</translation>
    </message>
    <message>
        <source>Funciones de proceso</source>
        <translation>项目函数</translation>
    </message>
    <message>
        <source>Campos</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Constantes</source>
        <translation>常量</translation>
    </message>
    <message>
        <source>Variables globales</source>
        <translation>全局变量</translation>
    </message>
    <message>
        <source>Variables locales</source>
        <translation>局部变量</translation>
    </message>
    <message>
        <source>Variables sistema</source>
        <translation>系统变量</translation>
    </message>
    <message>
        <source>Suma</source>
        <translation>加</translation>
    </message>
    <message>
        <source>Resta</source>
        <translation>减</translation>
    </message>
    <message>
        <source>Multiplicación</source>
        <translation>乘</translation>
    </message>
    <message>
        <source>División</source>
        <translation>除</translation>
    </message>
    <message>
        <source>Resto o módulo</source>
        <translation>余数或模</translation>
    </message>
    <message>
        <source>Incremento</source>
        <translation>自增</translation>
    </message>
    <message>
        <source>Decremento</source>
        <translation>自减</translation>
    </message>
    <message>
        <source>Asignación</source>
        <translation>赋值</translation>
    </message>
    <message>
        <source>Asignación y suma</source>
        <translation>加后赋值</translation>
    </message>
    <message>
        <source>Asignación y resta</source>
        <translation>减后赋值</translation>
    </message>
    <message>
        <source>Asignación y multiplicación</source>
        <translation>乘后赋值</translation>
    </message>
    <message>
        <source>Asignación y división</source>
        <translation>除后赋值</translation>
    </message>
    <message>
        <source>Asignación y módulo</source>
        <translation>取模后赋值</translation>
    </message>
    <message>
        <source>Igual a</source>
        <translation>等于</translation>
    </message>
    <message>
        <source>No es igual a</source>
        <translation>不等于</translation>
    </message>
    <message>
        <source>Mayor que</source>
        <translation>大于</translation>
    </message>
    <message>
        <source>Menor que</source>
        <translation>小于</translation>
    </message>
    <message>
        <source>Mayor o igual que</source>
        <translation>大于或等于</translation>
    </message>
    <message>
        <source>Menor o igual que</source>
        <translation>小于或等于</translation>
    </message>
    <message>
        <source>Y lógico</source>
        <translation>逻辑与</translation>
    </message>
    <message>
        <source>O lógico</source>
        <translation>逻辑或</translation>
    </message>
    <message>
        <source>NO lógico</source>
        <translation>逻辑非</translation>
    </message>
    <message>
        <source>El script no termina: se ha interrumpido a los %1 segundos</source>
        <translation>脚本没有结束：已在 %1 秒后中断</translation>
    </message>
</context>
<context>
    <name>VCEsquemaScene</name>
    <message>
        <source>%1 de un %2</source>
        <translation>%2的%1</translation>
    </message>
    <message>
        <source>Enlace cancelado</source>
        <translation>链接已取消</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un nodo tabla</source>
        <translation>请在表节点上释放</translation>
    </message>
    <message>
        <source>¿Confirma el auto-enlace de %1?</source>
        <translation>确认将 %1 链接到其自身吗？</translation>
    </message>
    <message>
        <source>Enlace entre tablas</source>
        <translation>表之间的链接</translation>
    </message>
    <message>
        <source>El proyecto de la tabla %1 no está bloqueado</source>
        <translation>表 %1 所在的项目未锁定</translation>
    </message>
    <message>
        <source>%1 no es una tabla maestra</source>
        <translation>%1 不是主表</translation>
    </message>
    <message>
        <source>El proyecto de %1 no hereda el de %2</source>
        <translation>%1 所在的项目未继承 %2 所在的项目</translation>
    </message>
</context>
<context>
    <name>VCEstibadorModel</name>
    <message>
        <source>Proyecto</source>
        <translation>项目</translation>
    </message>
    <message>
        <source>Versión</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Solución</source>
        <translation>解决方案</translation>
    </message>
    <message>
        <source>Usuario</source>
        <translation>用户</translation>
    </message>
</context>
<context>
    <name>VCFormulaIdentificadorListDlg</name>
    <message>
        <source>Identificador</source>
        <translation>标识符</translation>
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
    <name>VCFoundInFilesModel</name>
    <message>
        <source>Fichero</source>
        <translation>文件</translation>
    </message>
    <message>
        <source>Línea</source>
        <translation>行</translation>
    </message>
</context>
<context>
    <name>VCFuncionesDllModel</name>
    <message>
        <source>ID</source>
        <translation>ID</translation>
    </message>
</context>
<context>
    <name>VCFuncionesModel</name>
    <message>
        <source>Función</source>
        <translation>函数</translation>
    </message>
    <message>
        <source>Descripción-</source>
        <translation>描述</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetos</name>
    <message>
        <source>Modo arbolado</source>
        <translation>树状模式</translation>
    </message>
    <message>
        <source>Muestra los objetos en un árbol agrupados por funcionalidad</source>
        <translation>按功能分组，以树状显示对象</translation>
    </message>
    <message>
        <source>Modo lista</source>
        <translation>列表模式</translation>
    </message>
    <message>
        <source>Muestra todos los objetos en una lista</source>
        <translation>以列表显示所有对象</translation>
    </message>
    <message>
        <source>Modo iconos</source>
        <translation>图标模式</translation>
    </message>
    <message>
        <source>Muestra los objetos en una cuadrícula</source>
        <translation>以网格显示对象</translation>
    </message>
    <message>
        <source>Ver ayuda</source>
        <translation>显示帮助</translation>
    </message>
    <message>
        <source>Crear objeto</source>
        <translation>创建对象</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Documentación pendiente</source>
        <translation>暂无文档</translation>
    </message>
</context>
<context>
    <name>VCGaleriaObjetosModel</name>
    <message>
        <source>Datos</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Principal</source>
        <translation>主要</translation>
    </message>
    <message>
        <source>Interfaz</source>
        <translation>界面</translation>
    </message>
    <message>
        <source>Vistas de datos</source>
        <translation>数据视图</translation>
    </message>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Ejecución</source>
        <translation>执行</translation>
    </message>
    <message>
        <source>Otros objetos</source>
        <translation>其他对象</translation>
    </message>
    <message>
        <source>Galería de objetos</source>
        <translation>对象库</translation>
    </message>
</context>
<context>
    <name>VCImageEditor</name>
    <message>
        <source>Herramientas</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Lapiz</source>
        <translation>铅笔</translation>
    </message>
    <message>
        <source>Pincel</source>
        <translation>画笔</translation>
    </message>
    <message>
        <source>Rellenar con color</source>
        <translation>填充颜色</translation>
    </message>
    <message>
        <source>Goma</source>
        <translation>橡皮擦</translation>
    </message>
    <message>
        <source>Seleccionar color</source>
        <translation>选取颜色</translation>
    </message>
    <message>
        <source>Rectangulo</source>
        <translation>矩形</translation>
    </message>
    <message>
        <source>Lupa</source>
        <translation>放大镜</translation>
    </message>
    <message>
        <source>Color izquierdo</source>
        <translation>左键颜色</translation>
    </message>
    <message>
        <source>Color derecho</source>
        <translation>右键颜色</translation>
    </message>
    <message>
        <source>Dibujo</source>
        <translation>图片</translation>
    </message>
    <message>
        <source>Importar imagen</source>
        <translation>导入图像</translation>
    </message>
    <message>
        <source>Exportar imagen</source>
        <translation>导出图像</translation>
    </message>
    <message>
        <source>Espejo horizontal</source>
        <translation>水平翻转</translation>
    </message>
    <message>
        <source>Espejo vertical</source>
        <translation>垂直翻转</translation>
    </message>
    <message>
        <source>Girar 90 izquierda</source>
        <translation>向左旋转 90 度</translation>
    </message>
    <message>
        <source>Girar 90 &amp;derecha</source>
        <translation>向右旋转 90 度(&amp;R)</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Ampliar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>实际大小</translation>
    </message>
    <message>
        <source>%1 %</source>
        <translation>%1 %</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Rejilla</source>
        <translation>网格</translation>
    </message>
    <message>
        <source>Cor&amp;tar</source>
        <translation>剪切(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Pegar</source>
        <translation>粘贴(&amp;P)</translation>
    </message>
    <message>
        <source>Mueve al portapapeles la selección</source>
        <translation>将所选内容移到剪贴板</translation>
    </message>
    <message>
        <source>Copia al portapapeles la selección</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>Pega el contenido del portapapeles</source>
        <translation>粘贴剪贴板的内容</translation>
    </message>
    <message>
        <source>No se ha podido importar la imagen</source>
        <translation>无法导入图像</translation>
    </message>
    <message>
        <source>Imágenes</source>
        <translation>图像</translation>
    </message>
    <message>
        <source>No se ha podido exportar la imagen</source>
        <translation>无法导出图像</translation>
    </message>
    <message>
        <source>Color transparente</source>
        <translation>透明色</translation>
    </message>
</context>
<context>
    <name>VCImageEditorCanvas</name>
    <message>
        <source>Atención</source>
        <translation>注意</translation>
    </message>
    <message>
        <source>&amp;Aceptar</source>
        <translation>确定(&amp;O)</translation>
    </message>
    <message>
        <source>El color especificado no pertenece a la paleta de colores de esta imagen</source>
        <translation>指定的颜色不在此图像的调色板中</translation>
    </message>
    <message>
        <source>No se ha podido crear una imagen de ese tamaño</source>
        <translation>无法创建该尺寸的图像</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDeshacer</name>
    <message>
        <source>Deshacer</source>
        <translation>撤销</translation>
    </message>
    <message>
        <source>Rehacer</source>
        <translation>重做</translation>
    </message>
</context>
<context>
    <name>VCImageEditorDlg</name>
    <message>
        <source>Editor de imágenes</source>
        <translation>图像编辑器</translation>
    </message>
    <message>
        <source>Se perderá lo que ha dibujado.</source>
        <translation>您绘制的内容将会丢失。</translation>
    </message>
</context>
<context>
    <name>VCInspectorDibujosModel</name>
    <message>
        <source>Tamaño: %1x%2</source>
        <translation>大小：%1x%2</translation>
    </message>
    <message>
        <source>
Formato: %1</source>
        <translation>
格式：%1</translation>
    </message>
</context>
<context>
    <name>VCInspectorErroresModel</name>
    <message>
        <source>OK</source>
        <translation>正常</translation>
    </message>
    <message>
        <source>No se han encontrado errores</source>
        <translation>未发现错误</translation>
    </message>
    <message>
        <source>Refrescar para buscar errores</source>
        <translation>刷新以查找错误</translation>
    </message>
</context>
<context>
    <name>VCInstalacionFinPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;%1 安装向导已完成&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 已安装到您的 Korlan Haldur。&lt;br&gt;&lt;br&gt;单击“完成”关闭向导。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInicioPage</name>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Bienvenido al asistente de instalación de %1&lt;/h1&gt; 				&lt;p style=&apos;margin:10px&apos;&gt;Este asistente instalará %1 en su servidor Korlan Haldur.&lt;br&gt;&lt;br&gt; 				Presione siguiente para continuar.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;欢迎使用 %1 安装向导&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;本向导将在您的 Korlan Haldur 服务器上安装 %1。&lt;br&gt;&lt;br&gt;单击“下一步”继续。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionInstanciasPage</name>
    <message>
        <source>Elegir lugar de instalación</source>
        <translation>选择安装位置</translation>
    </message>
    <message>
        <source>Elija el directorio para instalar %1</source>
        <translation>选择 %1 的安装目录</translation>
    </message>
    <message>
        <source>%1 no necesita ningún directorio de datos: ya se puede instalar.</source>
        <translation>%1 不需要数据目录：现在即可安装。</translation>
    </message>
    <message>
        <source>Seleccione el directorio de datos para %1.</source>
        <translation>请选择 %1 的数据目录。</translation>
    </message>
    <message>
        <source>&amp;Instalar</source>
        <translation>安装(&amp;I)</translation>
    </message>
</context>
<context>
    <name>VCInstalacionPermisosFinPage</name>
    <message>
        <source>Grupos de usuarios:</source>
        <translation>用户组：</translation>
    </message>
    <message>
        <source>&lt;h1 style=&apos;margin:10px&apos;&gt;Completado el asistente de instalación de %1&lt;/h1&gt; 			  &lt;p style=&apos;margin:10px&apos;&gt;%1 ha sido instalado en su Korlan Haldur. &lt;br&gt;&lt;br&gt;			  Marque los grupos de usuarios a los que desea dar permiso para ejecutar la aplicacion.&lt;br&gt;&lt;br&gt;				Presione finalizar para cerrar el asistente.&lt;/p&gt;</source>
        <translation>&lt;h1 style=&apos;margin:10px&apos;&gt;%1 安装向导已完成&lt;/h1&gt;&lt;p style=&apos;margin:10px&apos;&gt;%1 已安装到您的 Korlan Haldur。&lt;br&gt;&lt;br&gt;请勾选允许运行该应用的用户组。&lt;br&gt;&lt;br&gt;单击“完成”关闭向导。&lt;/p&gt;</translation>
    </message>
</context>
<context>
    <name>VCInstalacionRunPage</name>
    <message>
        <source>Instalando</source>
        <translation>正在安装</translation>
    </message>
    <message>
        <source>Por favor espere mientras %1 se instala</source>
        <translation>正在安装 %1，请稍候</translation>
    </message>
    <message>
        <source>La instalación no se ha completado</source>
        <translation>安装未完成</translation>
    </message>
    <message>
        <source>Cerrar</source>
        <translation>关闭</translation>
    </message>
</context>
<context>
    <name>VCInstalacionWizard</name>
    <message>
        <source>Instalación de %1</source>
        <translation>安装 %1</translation>
    </message>
    <message>
        <source>Paso %1</source>
        <translation>第 %1 步</translation>
    </message>
</context>
<context>
    <name>VCInstanciasSelectModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosDlg</name>
    <message>
        <source>Objetos</source>
        <translation>对象</translation>
    </message>
</context>
<context>
    <name>VCListaMapObjetosModel</name>
    <message>
        <source>Visor</source>
        <translation>查看器</translation>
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
    <name>VCMailDlg</name>
    <message>
        <source>Mensajes y alertas</source>
        <translation>消息和警报</translation>
    </message>
    <message>
        <source>No hay ningún usuario &quot;%1&quot;</source>
        <translation>没有用户“%1”</translation>
    </message>
    <message>
        <source>Nuevo mensaje</source>
        <translation>新建消息</translation>
    </message>
    <message>
        <source>Responder</source>
        <translation>回复</translation>
    </message>
    <message>
        <source>Salir de mensajes</source>
        <translation>关闭消息</translation>
    </message>
    <message>
        <source>Recibidos</source>
        <translation>已收到</translation>
    </message>
    <message>
        <source>Leídos</source>
        <translation>已读</translation>
    </message>
    <message>
        <source>Pendientes</source>
        <translation>待发送</translation>
    </message>
    <message>
        <source>Enviados</source>
        <translation>已发送</translation>
    </message>
</context>
<context>
    <name>VCMailEditDlg</name>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Mensaje / Alerta</source>
        <translation>消息 / 警报</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Atención</source>
        <translation>注意</translation>
    </message>
    <message>
        <source>Alerta</source>
        <translation>警报</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Remitente:</source>
        <translation>发件人：</translation>
    </message>
    <message>
        <source>Destinatario:</source>
        <translation>收件人：</translation>
    </message>
    <message>
        <source>Asunto:</source>
        <translation>主题：</translation>
    </message>
    <message>
        <source>Mensaje:</source>
        <translation>内容：</translation>
    </message>
</context>
<context>
    <name>VCMailModel</name>
    <message>
        <source>Remitente</source>
        <translation>发件人</translation>
    </message>
    <message>
        <source>Destinatario</source>
        <translation>收件人</translation>
    </message>
    <message>
        <source>Asunto</source>
        <translation>主题</translation>
    </message>
    <message>
        <source>Mensaje</source>
        <translation>内容</translation>
    </message>
    <message>
        <source>Fecha/Hora</source>
        <translation>日期/时间</translation>
    </message>
</context>
<context>
    <name>VCMainWindowDezAzodaz</name>
    <message>
        <source>&amp;Ventana</source>
        <translation>窗口(&amp;W)</translation>
    </message>
    <message>
        <source>&amp;TAB</source>
        <translation>标签页(&amp;T)</translation>
    </message>
    <message>
        <source>&amp;MDI</source>
        <translation>&amp;MDI</translation>
    </message>
    <message>
        <source>&amp;SDI</source>
        <translation>&amp;SDI</translation>
    </message>
    <message>
        <source>&amp;Cascada</source>
        <translation>层叠(&amp;C)</translation>
    </message>
    <message>
        <source>&amp;Mosaico</source>
        <translation>平铺(&amp;I)</translation>
    </message>
    <message>
        <source>&amp;Siguiente</source>
        <translation>下一个(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Anterior</source>
        <translation>上一个(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Cerrar</source>
        <translation>关闭(&amp;R)</translation>
    </message>
    <message>
        <source>&amp;Cerrar todas</source>
        <translation>全部关闭(&amp;L)</translation>
    </message>
    <message>
        <source>&amp;%1 %2</source>
        <translation>&amp;%1 %2</translation>
    </message>
    <message>
        <source>%1 %2</source>
        <translation>%1 %2</translation>
    </message>
</context>
<context>
    <name>VCMainWindowMap</name>
    <message>
        <source>Abrir nueva ventana</source>
        <translation>打开新窗口</translation>
    </message>
    <message>
        <source>%1, %2</source>
        <translation>%1，%2</translation>
    </message>
    <message>
        <source>Idiomas</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>Sistema (%1)%2</source>
        <translation>系统 (%1)%2</translation>
    </message>
    <message>
        <source> Unavailable</source>
        <translation> 不可用</translation>
    </message>
    <message>
        <source>Debe reiniciar la aplicación para que el cambio surta efecto</source>
        <translation>请重新启动应用以使更改生效</translation>
    </message>
    <message>
        <source>Mensajes y alertas</source>
        <translation>消息和警报</translation>
    </message>
    <message>
        <source>Púlseme para ver los mensajes recibidos</source>
        <translation>点击查看收到的消息</translation>
    </message>
    <message>
        <source>Alerta recibida</source>
        <translation>收到警报</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaEditView</name>
    <message>
        <source>Búsquedas</source>
        <translation>查找</translation>
    </message>
    <message>
        <source>Nuevo componente de búsqueda</source>
        <translation>新建查找组件</translation>
    </message>
    <message>
        <source>Borrar componente de búsqueda</source>
        <translation>删除查找组件</translation>
    </message>
</context>
<context>
    <name>VCMapBusquedaModel</name>
    <message>
        <source>Indice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Mezcla</source>
        <translation>组合方式</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>方式</translation>
    </message>
</context>
<context>
    <name>VCMapCajaHerenciaModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
</context>
<context>
    <name>VCMapChartEditView</name>
    <message>
        <source>Nueva serie</source>
        <translation>新建系列</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>图表</translation>
    </message>
</context>
<context>
    <name>VCMapColumnasEditView</name>
    <message>
        <source>Rejillas</source>
        <translation>表格</translation>
    </message>
    <message>
        <source>Mostrar las propiedades de la rejilla</source>
        <translation>显示表格属性</translation>
    </message>
    <message>
        <source>Añadir columna</source>
        <translation>添加列</translation>
    </message>
    <message>
        <source>Insertar columna</source>
        <translation>插入列</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Borrar columna</source>
        <translation>删除列</translation>
    </message>
    <message>
        <source>Mover a la izquierda</source>
        <translation>左移</translation>
    </message>
    <message>
        <source>Alt+Left</source>
        <translation>Alt+Left</translation>
    </message>
    <message>
        <source>Mover a la derecha</source>
        <translation>右移</translation>
    </message>
    <message>
        <source>Alt+Right</source>
        <translation>Alt+Right</translation>
    </message>
</context>
<context>
    <name>VCMapDelegate</name>
    <message>
        <source>Falso</source>
        <translation>假</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>真</translation>
    </message>
    <message>
        <source>Resolución por fórmulas</source>
        <translation>按公式解析</translation>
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
        <translation>选择</translation>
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
    <name>VCMapEsquemaEditView</name>
    <message>
        <source>Mover</source>
        <translation>移动</translation>
    </message>
    <message>
        <source>Edición de tablas</source>
        <translation>编辑表</translation>
    </message>
    <message>
        <source>Crear tabla</source>
        <translation>创建表</translation>
    </message>
    <message>
        <source>Normal</source>
        <translation>普通</translation>
    </message>
    <message>
        <source>Mano</source>
        <translation>抓手</translation>
    </message>
    <message>
        <source>Crear enlace plural</source>
        <translation>创建明细链接</translation>
    </message>
    <message>
        <source>Crear enlace singular</source>
        <translation>创建单记录链接</translation>
    </message>
    <message>
        <source>Puntero ratón: %1</source>
        <translation>鼠标指针：%1</translation>
    </message>
    <message>
        <source>Esquemas</source>
        <translation>关系图</translation>
    </message>
    <message>
        <source>Eliminar item</source>
        <translation>删除项</translation>
    </message>
    <message>
        <source>Levantar al frente</source>
        <translation>置于顶层</translation>
    </message>
    <message>
        <source>Home</source>
        <translation>Home</translation>
    </message>
    <message>
        <source>Hundir al fondo</source>
        <translation>置于底层</translation>
    </message>
    <message>
        <source>End</source>
        <translation>End</translation>
    </message>
    <message>
        <source>Negrita</source>
        <translation>粗体</translation>
    </message>
    <message>
        <source>Subrayado</source>
        <translation>下划线</translation>
    </message>
    <message>
        <source>Itálica</source>
        <translation>斜体</translation>
    </message>
    <message>
        <source>Color fuente</source>
        <translation>字体颜色</translation>
    </message>
    <message>
        <source>Color fondo</source>
        <translation>背景颜色</translation>
    </message>
    <message>
        <source>Aplicar efectos al imprimir</source>
        <translation>打印时应用效果</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Modificar fuente</source>
        <translation>修改字体</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>无法打印关系图</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>无法写入 %1：%2</translation>
    </message>
    <message>
        <source>Ficheros PDF (*.pdf)</source>
        <translation>PDF 文件 (*.pdf)</translation>
    </message>
    <message>
        <source>Añadir nodo tabla</source>
        <translation>添加表节点</translation>
    </message>
    <message>
        <source>Añadir dibujo</source>
        <translation>添加图片</translation>
    </message>
    <message>
        <source>Añadir imagen svg</source>
        <translation>添加 SVG 图像</translation>
    </message>
    <message>
        <source>Añadir proceso</source>
        <translation>添加过程</translation>
    </message>
    <message>
        <source>Añadir texto</source>
        <translation>添加文本</translation>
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
    <name>VCMapItemsPropiedadModel</name>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
</context>
<context>
    <name>VCMapLanzadoresActionEditor</name>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>移除</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Acciones disponibles</source>
        <translation>可用操作</translation>
    </message>
    <message>
        <source>Acciones seleccionadas</source>
        <translation>已选操作</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>分隔符</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoEditView</name>
    <message>
        <source>identificador</source>
        <translation>标识符</translation>
    </message>
    <message>
        <source>nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>comentarios</source>
        <translation>注释</translation>
    </message>
    <message>
        <source>tabla asociada</source>
        <translation>关联表</translation>
    </message>
    <message>
        <source>Modificar %1 de %2 %3</source>
        <translation>修改 %2 %3 的%1</translation>
    </message>
    <message>
        <source>Esta seguro de eliminar el objeto %1: %2</source>
        <translation>确定要删除对象 %1：%2 吗？</translation>
    </message>
</context>
<context>
    <name>VCMapObjetoPropertyModel</name>
    <message>
        <source>(%1)</source>
        <translation>(%1)</translation>
    </message>
    <message>
        <source>, </source>
        <translation>, </translation>
    </message>
    <message>
        <source>%1(%2)</source>
        <translation>%1(%2)</translation>
    </message>
    <message>
        <source>Verdadero</source>
        <translation>真</translation>
    </message>
    <message>
        <source>Falso</source>
        <translation>假</translation>
    </message>
    <message>
        <source>Propiedades</source>
        <translation>属性</translation>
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
    <name>VCMapRejillaEditView</name>
    <message>
        <source>Mostrar/Ocultar cambiar alto de filas</source>
        <translation>显示/隐藏行高调整</translation>
    </message>
    <message>
        <source>Alto de título</source>
        <translation>标题高度</translation>
    </message>
    <message>
        <source>Ancho de título</source>
        <translation>标题宽度</translation>
    </message>
    <message>
        <source>Ancho de contenido</source>
        <translation>内容宽度</translation>
    </message>
    <message>
        <source>Redimensionar ancho %1</source>
        <translation>调整 %1 的宽度</translation>
    </message>
    <message>
        <source>Redimensionar alto %1</source>
        <translation>调整 %1 的高度</translation>
    </message>
</context>
<context>
    <name>VCMapSvgEditView</name>
    <message>
        <source>Svg</source>
        <translation>SVG</translation>
    </message>
    <message>
        <source>Importar imagen svg</source>
        <translation>导入 SVG 图像</translation>
    </message>
    <message>
        <source>Exportar imagen svg</source>
        <translation>导出 SVG 图像</translation>
    </message>
    <message>
        <source>Imágenes SVG (*.svg)</source>
        <translation>SVG 图像 (*.svg)</translation>
    </message>
    <message>
        <source>No se ha podido leer %1: %2</source>
        <translation>无法读取 %1：%2</translation>
    </message>
    <message>
        <source>No se ha podido escribir %1: %2</source>
        <translation>无法写入 %1：%2</translation>
    </message>
    <message>
        <source>no es una imagen svg</source>
        <translation>不是 SVG 图片</translation>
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
<context>
    <name>VCMapTitanGridEditView</name>
    <message>
        <source>Ajustar tamaño</source>
        <translation>调整大小</translation>
    </message>
    <message>
        <source>Agrupar %1</source>
        <translation>分组 %1</translation>
    </message>
    <message>
        <source>Redimensionar ancho columnas %1</source>
        <translation>调整 %1 的列宽</translation>
    </message>
</context>
<context>
    <name>VCMapTuboEditView</name>
    <message>
        <source>Tubos de lista</source>
        <translation>列表管道</translation>
    </message>
    <message>
        <source>Tubos de ficha</source>
        <translation>记录管道</translation>
    </message>
    <message>
        <source>Nuevo capilar</source>
        <translation>新建映射</translation>
    </message>
    <message>
        <source>Borrar capilar</source>
        <translation>删除映射</translation>
    </message>
    <message>
        <source>Capilares automaticos</source>
        <translation>自动映射</translation>
    </message>
    <message>
        <source>Capilares automáticos</source>
        <translation>自动映射</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>No existe la tabla asociada o la tabla de destino</source>
        <translation>关联表或目标表不存在</translation>
    </message>
</context>
<context>
    <name>VCMenuListas</name>
    <message>
        <source>&amp;Alta de ficha</source>
        <translation>新增记录(&amp;A)</translation>
    </message>
    <message>
        <source>Permite dar de alta una ficha de la tabla seleccionada</source>
        <translation>在所选表中新增记录</translation>
    </message>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>&amp;Modificación de ficha</source>
        <translation>编辑记录(&amp;M)</translation>
    </message>
    <message>
        <source>Permite modificar una ficha de la tabla seleccionada</source>
        <translation>修改所选表的记录</translation>
    </message>
    <message>
        <source>&amp;Baja de ficha</source>
        <translation>删除记录(&amp;B)</translation>
    </message>
    <message>
        <source>Permite dar de baja las fichas seleccionadas de la tabla seleccionada</source>
        <translation>从所选表中删除所选记录</translation>
    </message>
    <message>
        <source>&amp;Invertir</source>
        <translation>反转(&amp;I)</translation>
    </message>
    <message>
        <source>Invertir</source>
        <translation>反转</translation>
    </message>
    <message>
        <source>Invierte registros de una lista</source>
        <translation>反转列表记录</translation>
    </message>
    <message>
        <source>&amp;Filtrar</source>
        <translation>筛选(&amp;F)</translation>
    </message>
    <message>
        <source>Filtrar</source>
        <translation>筛选</translation>
    </message>
    <message>
        <source>Filtra registros de una lista</source>
        <translation>筛选列表记录</translation>
    </message>
    <message>
        <source>Ctrl+F3</source>
        <translation>Ctrl+F3</translation>
    </message>
    <message>
        <source>&amp;Ordenar</source>
        <translation>排序(&amp;O)</translation>
    </message>
    <message>
        <source>Ordenar</source>
        <translation>排序</translation>
    </message>
    <message>
        <source>Ordena registros de una lista</source>
        <translation>对列表记录排序</translation>
    </message>
    <message>
        <source>&amp;Partir</source>
        <translation>拆分(&amp;S)</translation>
    </message>
    <message>
        <source>Partir</source>
        <translation>拆分</translation>
    </message>
    <message>
        <source>Parte la lista en dos sublistas</source>
        <translation>将列表拆分为两个</translation>
    </message>
    <message>
        <source>Ctrl+F5</source>
        <translation>Ctrl+F5</translation>
    </message>
    <message>
        <source>&amp;Multipartir</source>
        <translation>拆分为多个(&amp;T)</translation>
    </message>
    <message>
        <source>Multipartir</source>
        <translation>拆分为多个</translation>
    </message>
    <message>
        <source>Multiparte la lista en varias sublistas</source>
        <translation>将列表拆分为多个</translation>
    </message>
    <message>
        <source>Q&amp;uitar de la lista el seleccionado</source>
        <translation>从列表中移除所选项(&amp;U)</translation>
    </message>
    <message>
        <source>Quitar de la lista</source>
        <translation>从列表中移除</translation>
    </message>
    <message>
        <source>Quita de la lista el elemento seleccionado</source>
        <translation>从列表中移除所选项</translation>
    </message>
    <message>
        <source>&amp;Campos duplicados...</source>
        <translation>重复字段(&amp;D)...</translation>
    </message>
    <message>
        <source>Campos duplicados</source>
        <translation>重复字段</translation>
    </message>
    <message>
        <source>Crea una lista con los que tengan un campo idéntico</source>
        <translation>列出某字段相同的记录</translation>
    </message>
    <message>
        <source>&amp;Modificar campo...</source>
        <translation>修改字段(&amp;H)...</translation>
    </message>
    <message>
        <source>Modificar campo</source>
        <translation>修改字段</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista</source>
        <translation>修改列表中所有记录的字段</translation>
    </message>
    <message>
        <source>M&amp;odificar campo si...</source>
        <translation>按条件修改字段(&amp;J)...</translation>
    </message>
    <message>
        <source>Modifica un campo en todas las fichas de la lista que cumplan una condición</source>
        <translation>修改列表中符合条件的所有记录的字段</translation>
    </message>
    <message>
        <source>&amp;Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录(&amp;G)</translation>
    </message>
    <message>
        <source>Generar vista con los seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>Genera vista con los registros seleccionados</source>
        <translation>在新视图中打开所选记录</translation>
    </message>
    <message>
        <source>&amp;Maestros...</source>
        <translation>主记录(&amp;M)...</translation>
    </message>
    <message>
        <source>Crea una nueva lista con las fichas de los maestros</source>
        <translation>列出主记录</translation>
    </message>
    <message>
        <source>&amp;Plurales</source>
        <translation>明细(&amp;P)</translation>
    </message>
    <message>
        <source>Presenta plurales de la ficha</source>
        <translation>显示记录的明细</translation>
    </message>
    <message>
        <source>F4</source>
        <translation>F4</translation>
    </message>
    <message>
        <source>Plurales de &amp;todos...</source>
        <translation>全部明细(&amp;T)...</translation>
    </message>
    <message>
        <source>Presenta plurales de todas las fichas</source>
        <translation>显示所有记录的明细</translation>
    </message>
    <message>
        <source>Enviar seleccionadas a la cesta</source>
        <translation>将所选记录放入收集篮</translation>
    </message>
    <message>
        <source>Envía las fichas seleccionadas a la cesta</source>
        <translation>将所选记录放入收集篮</translation>
    </message>
    <message>
        <source>Enviar todas a la cesta</source>
        <translation>全部放入收集篮</translation>
    </message>
    <message>
        <source>Envía todas las fichas de la lista a la cesta</source>
        <translation>将列表的全部记录放入收集篮</translation>
    </message>
    <message>
        <source>Abrir cestas</source>
        <translation>打开收集篮</translation>
    </message>
    <message>
        <source>Abre las cestas de la tabla en curso</source>
        <translation>打开当前表的收集篮</translation>
    </message>
    <message>
        <source>&amp;Generar vista con otro visor</source>
        <translation>用其他方式查看(&amp;W)</translation>
    </message>
    <message>
        <source>Generar vista de toda la lista con otro visor</source>
        <translation>用其他方式查看整个列表</translation>
    </message>
    <message>
        <source>Exportar a &amp;Xml</source>
        <translation>导出为 &amp;XML</translation>
    </message>
    <message>
        <source>Exportar xml</source>
        <translation>导出为 XML</translation>
    </message>
    <message>
        <source>&amp;Imprimir</source>
        <translation>打印(&amp;P)</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>&amp;Exportar a pdf</source>
        <translation>导出为 PDF(&amp;E)</translation>
    </message>
    <message>
        <source>Exportar a pdf</source>
        <translation>导出为 PDF</translation>
    </message>
    <message>
        <source>Exportar a fichero pdf</source>
        <translation>导出为 PDF 文件</translation>
    </message>
    <message>
        <source>&amp;Restaurar configuración</source>
        <translation>恢复布局(&amp;R)</translation>
    </message>
    <message>
        <source>Restaurar configuración</source>
        <translation>恢复布局</translation>
    </message>
    <message>
        <source>Restaurar configuración de la disposición de la rejilla</source>
        <translation>恢复表格布局</translation>
    </message>
    <message>
        <source>&amp;Guardar configuración</source>
        <translation>保存布局(&amp;Y)</translation>
    </message>
    <message>
        <source>Guardar configuración</source>
        <translation>保存布局</translation>
    </message>
    <message>
        <source>Guardar configuración de la disposición de la rejilla</source>
        <translation>保存表格布局</translation>
    </message>
    <message>
        <source>&amp;Copiar</source>
        <translation>复制(&amp;C)</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Copiar selección al portapapeles</source>
        <translation>将所选内容复制到剪贴板</translation>
    </message>
    <message>
        <source>&amp;Ficha</source>
        <translation>记录(&amp;F)</translation>
    </message>
    <message>
        <source>&amp;Lista</source>
        <translation>列表(&amp;L)</translation>
    </message>
    <message>
        <source>&amp;Navegante</source>
        <translation>导航(&amp;N)</translation>
    </message>
    <message>
        <source>&amp;Cestas</source>
        <translation>收集篮(&amp;C)</translation>
    </message>
</context>
<context>
    <name>VCMenuProcesos</name>
    <message>
        <source>Procesos sin &amp;origen</source>
        <translation>无来源的过程(&amp;O)</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;ficha</source>
        <translation>以记录为来源的过程(&amp;P)</translation>
    </message>
    <message>
        <source>&amp;Procesos con origen &amp;lista</source>
        <translation>以列表为来源的过程(&amp;L)</translation>
    </message>
</context>
<context>
    <name>VCMimeDataMap</name>
    <message>
        <source>Resolución de identificadores</source>
        <translation>解析标识符</translation>
    </message>
    <message>
        <source>Los objetos pegados tienen referencias sin resolver.
Si lo desea, puede elegir los objetos que las sustituyen.</source>
        <translation>粘贴的对象含有未解析的引用。
您可以选择用来替换它们的对象。</translation>
    </message>
</context>
<context>
    <name>VCMultiFileDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Tamaño comprimido</source>
        <translation>压缩后大小</translation>
    </message>
    <message>
        <source>Tamaño real</source>
        <translation>实际大小</translation>
    </message>
    <message>
        <source>Modificado</source>
        <translation>修改时间</translation>
    </message>
</context>
<context>
    <name>VCNetworkCookieJar</name>
    <message>
        <source>Siempre</source>
        <translation>始终</translation>
    </message>
    <message>
        <source>Nunca</source>
        <translation>从不</translation>
    </message>
    <message>
        <source>Solo de sitios a los que navege</source>
        <translation>仅限我访问的网站</translation>
    </message>
    <message>
        <source>Que expire</source>
        <translation>过期为止</translation>
    </message>
    <message>
        <source>Salir de la aplicación</source>
        <translation>退出应用</translation>
    </message>
    <message>
        <source>Tiempo límite &gt;= 90 días</source>
        <translation>最多 90 天</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaCamposPage</name>
    <message>
        <source>Añadir</source>
        <translation>添加</translation>
    </message>
    <message>
        <source>Quitar</source>
        <translation>移除</translation>
    </message>
    <message>
        <source>Añadir todos</source>
        <translation>全部添加</translation>
    </message>
    <message>
        <source>Quitar todos</source>
        <translation>全部移除</translation>
    </message>
    <message>
        <source>Subir</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Campos disponibles:</source>
        <translation>可用字段：</translation>
    </message>
</context>
<context>
    <name>VCNuevaRejillaWizard</name>
    <message>
        <source>Asistente de nueva rejilla</source>
        <translation>新建表格向导</translation>
    </message>
    <message>
        <source>Formularios</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Tabla:</source>
        <translation>表：</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Alta:</source>
        <translation>新增：</translation>
    </message>
    <message>
        <source>Modificación:</source>
        <translation>修改：</translation>
    </message>
    <message>
        <source>Baja:</source>
        <translation>删除：</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores activos)</source>
        <translation>系统调色板（活动颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores deshabilitados)</source>
        <translation>系统调色板（禁用颜色）</translation>
    </message>
    <message>
        <source>Paleta del sistema (colores inactivos)</source>
        <translation>系统调色板（非活动颜色）</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Vista previa</source>
        <translation>预览</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la rejilla:</source>
        <translation>单击“完成”以创建表格：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasPage</name>
    <message>
        <source>Nombre del proyecto: %1</source>
        <translation>项目名称：%1</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionCajasSharedPage</name>
    <message>
        <source>Proyectos heredables de soluciones compartidas:</source>
        <translation>共享解决方案中可继承的项目：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionFinPage</name>
    <message>
        <source>Pulse finalizar para crear la solución:</source>
        <translation>单击“完成”以创建解决方案：</translation>
    </message>
    <message>
        <source>Generada con la plantilla: </source>
        <translation>使用的模板：</translation>
    </message>
    <message>
        <source>Nombre del proyecto de aplicación:</source>
        <translation>应用项目名称：</translation>
    </message>
    <message>
        <source>Nombre del proyecto de datos:</source>
        <translation>数据项目名称：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionIdiomasPage</name>
    <message>
        <source>Idiomas:</source>
        <translation>语言：</translation>
    </message>
    <message>
        <source>Selección de nuevo idioma:</source>
        <translation>要添加的语言：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionInicioPage</name>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Compartido</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
    <message>
        <source>En un servidor, el nombre de una solución solo puede tener letras latinas.</source>
        <translation>服务器上的解决方案名称只能使用拉丁字母。</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionPlantillasPage</name>
    <message>
        <source>Solución vacía</source>
        <translation>空解决方案</translation>
    </message>
    <message>
        <source>Un proyecto de datos</source>
        <translation>一个数据项目</translation>
    </message>
    <message>
        <source>Un proyecto de aplicación</source>
        <translation>一个应用项目</translation>
    </message>
    <message>
        <source>Un proyecto de datos y otro de aplicación</source>
        <translation>一个数据项目和一个应用项目</translation>
    </message>
    <message>
        <source>Plantillas:</source>
        <translation>模板：</translation>
    </message>
</context>
<context>
    <name>VCNuevaSolucionWizard</name>
    <message>
        <source>Asistente de nueva solución</source>
        <translation>新建解决方案向导</translation>
    </message>
</context>
<context>
    <name>VCNuevaTablaWizard</name>
    <message>
        <source>Alfabético</source>
        <translation>字母顺序</translation>
    </message>
    <message>
        <source>Fecha</source>
        <translation>日期</translation>
    </message>
    <message>
        <source>Observaciones</source>
        <translation>备注</translation>
    </message>
    <message>
        <source>Foto</source>
        <translation>照片</translation>
    </message>
    <message>
        <source>Teléfono</source>
        <translation>电话</translation>
    </message>
    <message>
        <source>Índice alfabético</source>
        <translation>字母顺序索引</translation>
    </message>
    <message>
        <source>Índice de palabras</source>
        <translation>单词索引</translation>
    </message>
    <message>
        <source>Índice de trozos de palabras</source>
        <translation>单词片段索引</translation>
    </message>
    <message>
        <source>Nombre plural:</source>
        <translation>复数名称：</translation>
    </message>
    <message>
        <source>Nombre singular:</source>
        <translation>单数名称：</translation>
    </message>
    <message>
        <source>Tipo de tabla:</source>
        <translation>表类型：</translation>
    </message>
    <message>
        <source>Maestro normal con clave numérica</source>
        <translation>带数字键的普通主表</translation>
    </message>
    <message>
        <source>Submaestro</source>
        <translation>子主表</translation>
    </message>
    <message>
        <source>Maestro con clave arbolada</source>
        <translation>带树形键的主表</translation>
    </message>
    <message>
        <source>Histórico</source>
        <translation>历史表</translation>
    </message>
    <message>
        <source>Maestro de extensión</source>
        <translation>扩展主表</translation>
    </message>
    <message>
        <source>Tabla de datos padre:</source>
        <translation>父数据表：</translation>
    </message>
    <message>
        <source>Longitud / Rango</source>
        <translation>长度 / 范围</translation>
    </message>
    <message>
        <source>&amp;Numeración automática</source>
        <translation>自动编号(&amp;A)</translation>
    </message>
    <message>
        <source>1 bytes - 255</source>
        <translation>1 字节 - 255</translation>
    </message>
    <message>
        <source>2 bytes - 65.535</source>
        <translation>2 字节 - 65,535</translation>
    </message>
    <message>
        <source>3 bytes - 16,7 millones</source>
        <translation>3 字节 - 1670 万</translation>
    </message>
    <message>
        <source>4 bytes - 4.000 millones</source>
        <translation>4 字节 - 40 亿</translation>
    </message>
    <message>
        <source>2 bytes - 1 a 3 caracteres</source>
        <translation>2 字节 - 1 至 3 个字符</translation>
    </message>
    <message>
        <source>4 bytes - 1 a 6</source>
        <translation>4 字节 - 1 至 6</translation>
    </message>
    <message>
        <source>6 bytes - 1 a 9</source>
        <translation>6 字节 - 1 至 9</translation>
    </message>
    <message>
        <source>8 bytes - 1 a 12</source>
        <translation>8 字节 - 1 至 12</translation>
    </message>
    <message>
        <source>Otros índices</source>
        <translation>其他索引</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Palabras</source>
        <translation>单词</translation>
    </message>
    <message>
        <source>Trozos de palabras</source>
        <translation>单词片段</translation>
    </message>
    <message>
        <source>Datos de la descripción</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Campos a crear</source>
        <translation>要创建的字段</translation>
    </message>
    <message>
        <source>Índice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Tablas maestras:</source>
        <translation>主表：</translation>
    </message>
    <message>
        <source>Pulse finalizar para crear la tabla:</source>
        <translation>单击“完成”以创建表：</translation>
    </message>
    <message>
        <source>Asistente de nueva tabla</source>
        <translation>新建表向导</translation>
    </message>
    <message>
        <source>Datos de la clave</source>
        <translation>键</translation>
    </message>
    <message>
        <source>Nombre del campo:</source>
        <translation>字段名称：</translation>
    </message>
    <message>
        <source>Nombre del indice:</source>
        <translation>索引名称：</translation>
    </message>
    <message>
        <source>Código</source>
        <translation>代码</translation>
    </message>
</context>
<context>
    <name>VCNuevoChartWizard</name>
    <message>
        <source>Asistente de nuevo gráfico</source>
        <translation>新建图表向导</translation>
    </message>
    <message>
        <source>Tipo de gráfico</source>
        <translation>图表类型</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Tabla</source>
        <translation>表</translation>
    </message>
    <message>
        <source>Categoría</source>
        <translation>类别</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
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
        <translation>字段名称+主表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Id+Nombre maestro</source>
        <translation>字段名称+Id+主表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Id</source>
        <translation>字段名称+Id</translation>
    </message>
    <message>
        <source>Nombre campo+Nombre tabla estatica</source>
        <translation>字段名称+静态表名称</translation>
    </message>
    <message>
        <source>Nombre campo+Icono tabla estatica</source>
        <translation>字段名称+静态表图标</translation>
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
    <name>VCOrdenFisicoModel</name>
    <message>
        <source>(%1, %2)</source>
        <translation>(%1, %2)</translation>
    </message>
    <message>
        <source>Separador</source>
        <translation>分隔符</translation>
    </message>
    <message>
        <source>Tipo</source>
        <translation>类型</translation>
    </message>
    <message>
        <source>Longitud</source>
        <translation>长度</translation>
    </message>
    <message>
        <source>Partes</source>
        <translation>部分</translation>
    </message>
    <message>
        <source>Modo</source>
        <translation>方式</translation>
    </message>
    <message>
        <source>Campo</source>
        <translation>字段</translation>
    </message>
    <message>
        <source>Contenido</source>
        <translation>内容</translation>
    </message>
    <message>
        <source>Posición</source>
        <translation>位置</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Indice</source>
        <translation>索引</translation>
    </message>
    <message>
        <source>Formulario</source>
        <translation>表单</translation>
    </message>
    <message>
        <source>Control</source>
        <translation>控件</translation>
    </message>
    <message>
        <source>Señal</source>
        <translation>信号</translation>
    </message>
    <message>
        <source>Manejador de evento</source>
        <translation>事件处理器</translation>
    </message>
    <message>
        <source>Acción</source>
        <translation>操作</translation>
    </message>
    <message>
        <source>Objeto</source>
        <translation>对象</translation>
    </message>
    <message>
        <source>Origen</source>
        <translation>来源</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
</context>
<context>
    <name>VCOrdenFisicoTabView</name>
    <message>
        <source>Main</source>
        <translation>主工具栏</translation>
    </message>
    <message>
        <source>Ir al padre</source>
        <translation>转到父对象</translation>
    </message>
    <message>
        <source>Subir en la lista</source>
        <translation>上移</translation>
    </message>
    <message>
        <source>Bajar en la lista</source>
        <translation>下移</translation>
    </message>
    <message>
        <source>Añadir subobjeto</source>
        <translation>添加子对象</translation>
    </message>
    <message>
        <source>Borrar subobjeto</source>
        <translation>删除子对象</translation>
    </message>
    <message>
        <source>Ver textos</source>
        <translation>显示文本</translation>
    </message>
    <message>
        <source>Nuevo sub-objeto:</source>
        <translation>新建子对象：</translation>
    </message>
    <message>
        <source>Crea un sub-objeto nuevo en el objeto en curso</source>
        <translation>在当前对象中新建子对象</translation>
    </message>
    <message>
        <source>Nuevo manejador de evento</source>
        <translation>新建事件处理器</translation>
    </message>
    <message>
        <source>Lenguaje</source>
        <translation>语言</translation>
    </message>
    <message>
        <source>¿Esta seguro de eliminar los subobjetos seleccionados?</source>
        <translation>确定要删除所选子对象吗？</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosDlg</name>
    <message>
        <source>Plataformas y sistemas operativos</source>
        <translation>平台和操作系统</translation>
    </message>
</context>
<context>
    <name>VCPlataformasSosModel</name>
    <message>
        <source>Plataforma / Sistema operativo</source>
        <translation>平台 / 操作系统</translation>
    </message>
    <message>
        <source>Todas las plataformas</source>
        <translation>所有平台</translation>
    </message>
</context>
<context>
    <name>VCPropertyImageModel</name>
    <message>
        <source>Ancho</source>
        <translation>宽度</translation>
    </message>
    <message>
        <source>Alto</source>
        <translation>高度</translation>
    </message>
    <message>
        <source>Colores</source>
        <translation>颜色数</translation>
    </message>
    <message>
        <source>Formato</source>
        <translation>格式</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
</context>
<context>
    <name>VCPropertyModel</name>
    <message>
        <source>Descripción</source>
        <translation>描述</translation>
    </message>
    <message>
        <source>Valor</source>
        <translation>值</translation>
    </message>
</context>
<context>
    <name>VCProyectoModel</name>
    <message>
        <source>Entrada</source>
        <translation>输入</translation>
    </message>
    <message>
        <source>Salida</source>
        <translation>输出</translation>
    </message>
</context>
<context>
    <name>VCResolucionIdsModel</name>
    <message>
        <source>Id sin resolver</source>
        <translation>未解析的标识符</translation>
    </message>
    <message>
        <source>Id resuelto</source>
        <translation>已解析的标识符</translation>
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
    <name>VCSelectMapDlg</name>
    <message>
        <source>Añadir tipo de objeto</source>
        <translation>添加对象类型</translation>
    </message>
</context>
<context>
    <name>VCSelectMapObjetoDlg</name>
    <message>
        <source>Objetos</source>
        <translation>对象</translation>
    </message>
</context>
<context>
    <name>VCSelectMapTablaDlg</name>
    <message>
        <source>Tablas</source>
        <translation>表</translation>
    </message>
</context>
<context>
    <name>VCSitioDialog</name>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
    <message>
        <source>Compartida</source>
        <translation>共享</translation>
    </message>
    <message>
        <source>Importada de:</source>
        <translation>导入自：</translation>
    </message>
    <message>
        <source>Propiedades de la solución</source>
        <translation>解决方案属性</translation>
    </message>
    <message>
        <source>Nombre:</source>
        <translation>名称：</translation>
    </message>
    <message>
        <source>Versión:</source>
        <translation>版本：</translation>
    </message>
    <message>
        <source>Servidor:</source>
        <translation>服务器：</translation>
    </message>
    <message>
        <source>Nº historia:</source>
        <translation>历史编号：</translation>
    </message>
    <message>
        <source>Modificada:</source>
        <translation>修改时间：</translation>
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
        <source>Nombre vacío</source>
        <translation>名称为空</translation>
    </message>
    <message>
        <source>El nombre de la solución no puede estar vacío</source>
        <translation>解决方案的名称不能为空</translation>
    </message>
</context>
<context>
    <name>VCSitiosModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>版本</translation>
    </message>
    <message>
        <source>Modificada</source>
        <translation>修改时间</translation>
    </message>
    <message>
        <source>Estilos</source>
        <translation>样式</translation>
    </message>
    <message>
        <source>Local</source>
        <translation>本地</translation>
    </message>
</context>
<context>
    <name>VCSolucionScene</name>
    <message>
        <source>Herencia cancelada</source>
        <translation>继承已取消</translation>
    </message>
    <message>
        <source>Ha de soltar sobre un proyecto</source>
        <translation>请拖放到某个项目上</translation>
    </message>
    <message>
        <source>El proyecto %1 ya hereda de %2</source>
        <translation>项目 %1 已继承自 %2</translation>
    </message>
    <message>
        <source>El proyecto %2 hereda de %1
No se aceptan redundancias cíclicas</source>
        <translation>项目 %2 继承自 %1
不允许循环继承</translation>
    </message>
    <message>
        <source>Los proyectos de datos no puede heredar de los de aplicación</source>
        <translation>数据项目不能继承应用项目</translation>
    </message>
</context>
<context>
    <name>VCSolucionView</name>
    <message>
        <source>Esquema de solucion</source>
        <translation>解决方案图</translation>
    </message>
    <message>
        <source>Soluciones compartidas</source>
        <translation>共享解决方案</translation>
    </message>
    <message>
        <source>Recalcular la escena</source>
        <translation>重新布局</translation>
    </message>
    <message>
        <source>Filtrar herencia redundante</source>
        <translation>隐藏冗余继承</translation>
    </message>
    <message>
        <source>Imprimir</source>
        <translation>打印</translation>
    </message>
    <message>
        <source>Imprimir a fichero</source>
        <translation>打印到文件</translation>
    </message>
    <message>
        <source>Edición</source>
        <translation>编辑</translation>
    </message>
    <message>
        <source>Ver</source>
        <translation>查看</translation>
    </message>
    <message>
        <source>Crear herencia</source>
        <translation>创建继承</translation>
    </message>
    <message>
        <source>Modo: %1</source>
        <translation>模式：%1</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Todos</source>
        <translation>全部</translation>
    </message>
    <message>
        <source>Datos</source>
        <translation>数据</translation>
    </message>
    <message>
        <source>Aplicación</source>
        <translation>应用</translation>
    </message>
    <message>
        <source>Ver proyectos</source>
        <translation>显示的项目</translation>
    </message>
    <message>
        <source>On/Off la solución %1</source>
        <translation>显示或隐藏解决方案 %1</translation>
    </message>
    <message>
        <source>No se ha podido imprimir el esquema</source>
        <translation>无法打印关系图</translation>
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
    <name>VCTablaFormulasDlg</name>
    <message>
        <source>Fórmula</source>
        <translation>公式</translation>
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
    <name>VCUserPasswordDlg</name>
    <message>
        <source>Usuario:</source>
        <translation>用户：</translation>
    </message>
    <message>
        <source>Contraseña:</source>
        <translation>密码：</translation>
    </message>
    <message>
        <source>Conectar</source>
        <translation>连接</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDatasourceControl</name>
    <message>
        <source>Identificador para tabla de Korlan</source>
        <translation>Korlan 表标识符</translation>
    </message>
    <message>
        <source>Padre del origen de datos</source>
        <translation>父数据源</translation>
    </message>
    <message>
        <source>Proceso del origen de datos</source>
        <translation>数据源的过程</translation>
    </message>
    <message>
        <source>.Ninguna</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
    <message>
        <source>Campo ordenación %1</source>
        <translation>排序字段 %1</translation>
    </message>
</context>
<context>
    <name>VCVERadizoDlgModificador</name>
    <message>
        <source>Origen de datos</source>
        <translation>数据源</translation>
    </message>
    <message>
        <source>Proceso</source>
        <translation>过程</translation>
    </message>
    <message>
        <source>Gráfico</source>
        <translation>图表</translation>
    </message>
    <message>
        <source>.Ninguno</source>
        <translation>.无</translation>
    </message>
</context>
<context>
    <name>VCVariablesSistemaModel</name>
    <message>
        <source>Variable</source>
        <translation>变量</translation>
    </message>
    <message>
        <source>Descripción</source>
        <translation>描述</translation>
    </message>
</context>
<context>
    <name>VCWebConfigDlg</name>
    <message>
        <source>Javascript permitido</source>
        <translation>允许 JavaScript</translation>
    </message>
    <message>
        <source>Plugins permitidos</source>
        <translation>允许插件</translation>
    </message>
    <message>
        <source>Javascript puede abrir ventanas</source>
        <translation>JavaScript 可以打开窗口</translation>
    </message>
    <message>
        <source>Javascript puede acceder al portapapeles</source>
        <translation>JavaScript 可以访问剪贴板</translation>
    </message>
    <message>
        <source>Fuente estandar</source>
        <translation>标准字体</translation>
    </message>
    <message>
        <source>Fuente ancho-fijo</source>
        <translation>等宽字体</translation>
    </message>
    <message>
        <source>Configuración del navegador web</source>
        <translation>浏览器设置</translation>
    </message>
    <message>
        <source>General</source>
        <translation>常规</translation>
    </message>
    <message>
        <source>Apariencia</source>
        <translation>外观</translation>
    </message>
    <message>
        <source>Privacidad</source>
        <translation>隐私</translation>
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
        <source>Usar página actual</source>
        <translation>使用当前页面</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>主页</translation>
    </message>
    <message>
        <source>Carpeta para descargas</source>
        <translation>下载文件夹</translation>
    </message>
    <message>
        <source>Atributos</source>
        <translation>属性</translation>
    </message>
    <message>
        <source>Excepciones...</source>
        <translation>例外...</translation>
    </message>
    <message>
        <source>Cookies...</source>
        <translation>Cookie...</translation>
    </message>
    <message>
        <source>Cookies</source>
        <translation>Cookie</translation>
    </message>
    <message>
        <source>Acepta cookies:</source>
        <translation>接受 Cookie：</translation>
    </message>
    <message>
        <source>Guardar hasta:</source>
        <translation>保留至：</translation>
    </message>
</context>
<context>
    <name>VCWebFeaturePermissionBar</name>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Denegar</source>
        <translation>拒绝</translation>
    </message>
    <message>
        <source>Permitir</source>
        <translation>允许</translation>
    </message>
    <message>
        <source>usar la posición</source>
        <translation>获取您的位置</translation>
    </message>
    <message>
        <source>usar el micrófono</source>
        <translation>使用麦克风</translation>
    </message>
    <message>
        <source>usar la camara</source>
        <translation>使用摄像头</translation>
    </message>
    <message>
        <source>usar la camara y el micrófono</source>
        <translation>使用摄像头和麦克风</translation>
    </message>
    <message>
        <source>bloquear el ratón</source>
        <translation>锁定鼠标</translation>
    </message>
    <message>
        <source>usar notificaciones de escritorio</source>
        <translation>显示桌面通知</translation>
    </message>
    <message>
        <source>%1 quiere %2.</source>
        <translation>%1 想要%2。</translation>
    </message>
</context>
<context>
    <name>VCWebNetworkAccessManager</name>
    <message>
        <source>&lt;qt&gt;Introducir usuario y contraseña para &quot;%1&quot; at %2&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;请输入 %2 上“%1”的用户名和密码&lt;/qt&gt;</translation>
    </message>
    <message>
        <source>&lt;qt&gt;Conexión a proxy &quot;%1&quot; usando:&lt;/qt&gt;</source>
        <translation>&lt;qt&gt;使用以下信息连接代理“%1”：&lt;/qt&gt;</translation>
    </message>
</context>
<context>
    <name>VCWebView</name>
    <message>
        <source>Cargando...</source>
        <translation>正在加载...</translation>
    </message>
    <message>
        <source>Cargando: %1</source>
        <translation>正在加载：%1</translation>
    </message>
    <message>
        <source>Error al cargar: %1</source>
        <translation>加载失败：%1</translation>
    </message>
    <message>
        <source>about:blank</source>
        <translation>about:blank</translation>
    </message>
    <message>
        <source>Página de inicio</source>
        <translation>主页</translation>
    </message>
    <message>
        <source>Aumentar zoom</source>
        <translation>放大</translation>
    </message>
    <message>
        <source>Reducir zoom</source>
        <translation>缩小</translation>
    </message>
    <message>
        <source>Zoom normal</source>
        <translation>正常缩放</translation>
    </message>
    <message>
        <source>Página primera de esta sesión</source>
        <translation>本次会话的第一个页面</translation>
    </message>
    <message>
        <source>Ver descargas</source>
        <translation>查看下载</translation>
    </message>
    <message>
        <source>Ver código fuente</source>
        <translation>查看源代码</translation>
    </message>
    <message>
        <source>Configuración</source>
        <translation>设置</translation>
    </message>
    <message>
        <source>Cargar página</source>
        <translation>加载页面</translation>
    </message>
    <message>
        <source>Zoom</source>
        <translation>缩放</translation>
    </message>
    <message>
        <source>Herramientas</source>
        <translation>工具</translation>
    </message>
    <message>
        <source>Código fuente de %1</source>
        <translation>%1 的源代码</translation>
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
<context>
    <name>VImageEdit</name>
    <message>
        <source>Estirar / Encoger</source>
        <translation>拉伸 / 收缩</translation>
    </message>
    <message>
        <source>Proporcionar sin ampliar</source>
        <translation>按比例但不放大</translation>
    </message>
    <message>
        <source>Proporcionar</source>
        <translation>按比例</translation>
    </message>
    <message>
        <source>Mosaico</source>
        <translation>平铺</translation>
    </message>
    <message>
        <source>Tamaño original centrado</source>
        <translation>原始大小居中</translation>
    </message>
    <message>
        <source>Cortar</source>
        <translation>剪切</translation>
    </message>
    <message>
        <source>Copiar</source>
        <translation>复制</translation>
    </message>
    <message>
        <source>Pegar</source>
        <translation>粘贴</translation>
    </message>
    <message>
        <source>Editar imagen</source>
        <translation>编辑图像</translation>
    </message>
    <message>
        <source>Activar cámara</source>
        <translation>启动相机</translation>
    </message>
    <message>
        <source>Hacer foto</source>
        <translation>拍照</translation>
    </message>
    <message>
        <source>Salir del modo cámara</source>
        <translation>退出相机模式</translation>
    </message>
    <message>
        <source>Auto</source>
        <translation>自动</translation>
    </message>
    <message>
        <source>Manual</source>
        <translation>手动</translation>
    </message>
    <message>
        <source>Retrato</source>
        <translation>人像</translation>
    </message>
    <message>
        <source>Noche</source>
        <translation>夜景</translation>
    </message>
    <message>
        <source>Luz de fondo</source>
        <translation>逆光</translation>
    </message>
    <message>
        <source>Punto de mira</source>
        <translation>聚光</translation>
    </message>
    <message>
        <source>Deportes</source>
        <translation>运动</translation>
    </message>
    <message>
        <source>Nieve</source>
        <translation>雪景</translation>
    </message>
    <message>
        <source>Playa</source>
        <translation>海滩</translation>
    </message>
    <message>
        <source>Grande</source>
        <translation>大光圈</translation>
    </message>
    <message>
        <source>Pequeña</source>
        <translation>小光圈</translation>
    </message>
    <message>
        <source>Modo del fabricante</source>
        <translation>厂商模式</translation>
    </message>
    <message>
        <source>Exposición</source>
        <translation>曝光</translation>
    </message>
    <message>
        <source>Compensación de la exposición</source>
        <translation>曝光补偿</translation>
    </message>
    <message>
        <source>Off</source>
        <translation>关</translation>
    </message>
    <message>
        <source>On</source>
        <translation>开</translation>
    </message>
    <message>
        <source>Red Eye Reduction</source>
        <translation>防红眼</translation>
    </message>
    <message>
        <source>Fill</source>
        <translation>补光</translation>
    </message>
    <message>
        <source>Torch</source>
        <translation>常亮</translation>
    </message>
    <message>
        <source>Video Light</source>
        <translation>摄像灯</translation>
    </message>
    <message>
        <source>Slow Sync Front Curtain</source>
        <translation>前帘慢速同步</translation>
    </message>
    <message>
        <source>Slow Sync Rear Curtain</source>
        <translation>后帘慢速同步</translation>
    </message>
    <message>
        <source>Flash</source>
        <translation>闪光灯</translation>
    </message>
    <message>
        <source>Error</source>
        <translation>错误</translation>
    </message>
    <message>
        <source>Foto no guardada</source>
        <translation>照片未保存</translation>
    </message>
</context>
</TS>
